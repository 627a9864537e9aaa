namespace Modules.General.Abstraction;

/// <summary>The server's answer: the current A/B test and the values for all players.</summary>
public interface IAbTestManifestModel
{
    IAbTestDataModel? AbTest { get; set; }
    IRemoteConfigModel? RemoteConfig { get; set; }
}
