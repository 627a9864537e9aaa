using Modules.General.Abstraction;

namespace Modules.InAppUpdate;

public class InAppUpdateAbTestData : IAbTestData
{
    public bool IsSoftUpdateEnabled { get; set; }
    /// <summary>The oldest version that may still be played. Older versions must be updated. Null if there is no limit.</summary>
    public string? ForcedUpdateVersion { get; set; }
}
