/*
 * Supplies the shared Google Play Games settings, whose switch counts only in builds for Google
 * Play, whatever its stored value.
 */
using Brakkel.Core;
using Modules.Platform;

namespace Modules.Gpgs;

public sealed class ZqGPGSSettings : ScriptableSingleton<ZqGPGSSettings>, IGpgsSettings
{
    bool isGpgsEnabled;
    string appId = "", webClientId = "";

    public bool IsGpgsEnabled => isGpgsEnabled && PlatformInfo.AndroidTarget == AndroidTarget.GooglePlay;
    public string AppId => appId;
    public string WebClientId => webClientId;
}
