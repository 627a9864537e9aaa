namespace Modules.General.Abstraction;

/// What the server sends.
public interface IAbTestManifestModel
{
    IAbTestDataModel? AbTest { get; set; }
    IRemoteConfigModel? RemoteConfig { get; set; }
}
