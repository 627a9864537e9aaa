using Modules.General.Abstraction;

namespace Modules.AbTests;

public interface IAbTestServiceSettings
{
    /// <summary>In seconds. When this is below 1, the service waits without a limit.</summary>
    int ManifestRequestingTimeout { get; }
    /// <summary>The tunable values, by their class.</summary>
    Dictionary<Type, IAbTestData> TestsData { get; }
    IApiClient CreateApiClient();
}
