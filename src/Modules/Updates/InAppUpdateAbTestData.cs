using Modules.General.Abstraction;

namespace Modules.InAppUpdate;

public class InAppUpdateAbTestData : IAbTestData
{
    public bool IsSoftUpdateEnabled { get; set; }
    /// Older versions than this one must be updated.
    public string? ForcedUpdateVersion { get; set; }
}
