using Modules.General.Abstraction;

namespace Modules.AbTests;

/// What the client for tunable values starts with.
public interface IAbTestServiceSettings
{
    /// Seconds; below 1, it waits without end.
    int ManifestRequestingTimeout { get; }
    /// By the record's class.
    Dictionary<Type, IAbTestData> TestsData { get; }
    IApiClient CreateApiClient();
}
