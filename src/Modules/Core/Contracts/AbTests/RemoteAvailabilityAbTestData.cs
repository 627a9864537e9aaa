namespace Modules.General.Abstraction;

/// <summary>Features that the server can switch off.</summary>
public class RemoteAvailabilityAbTestData : IAbTestData
{
    public bool IsApplicationEnabled { get; set; } = true;
    public bool IsAppsflyerInitializationEnabled { get; set; } = true;
}
