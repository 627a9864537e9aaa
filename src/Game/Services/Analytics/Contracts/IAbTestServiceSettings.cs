using Modules.General.Abstraction;

namespace Brakkel.Analytics;

/// What the client for tunable values starts with.
public interface IAbTestServiceSettings
{
    /// Seconds.
    int ManifestRequestingTimeout { get; }
    /// By the record's class.
    Dictionary<Type, IAbTestData> TestsData { get; }
}
