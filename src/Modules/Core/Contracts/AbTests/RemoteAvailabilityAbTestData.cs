namespace Modules.General.Abstraction;

/// What can be switched off from afar.
public class RemoteAvailabilityAbTestData : IAbTestData
{
    public bool IsApplicationEnabled { get; set; } = true;
    public bool IsAppsflyerInitializationEnabled { get; set; } = true;
}
