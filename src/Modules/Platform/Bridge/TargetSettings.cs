using Brakkel.Core;

namespace Modules.Platform;

/// <summary>The game's names and identifiers in the various stores.</summary>
public sealed class TargetSettings : ScriptableSingleton<TargetSettings>
{
    string applicationStoreIdentifier = "";
    InternalPlatformSettings internalSettings = new();
    PlatformSettings iosSettings = new(), androidSettings = new(), amazonSettings = new(), huaweiSettings = new(), webGlSettings = new();

    public static string ApplicationStoreIdentifier => Instance.applicationStoreIdentifier;
    public static string ApplicationIdentifier => Instance.Settings.applicationIdentifier;
    public static string ApplicationName => Instance.Settings.applicationName;
    public static string ApplicationCompany => Instance.Settings.applicationCompany;
    public static string VersionName => Instance.Settings.versionName;
    public static InternalPlatformSettings InternalSettings => Instance.internalSettings;

    public PlatformSettings Settings => androidSettings;

    public sealed class PlatformSettings
    {
        public string applicationIdentifier = "", applicationName = "", applicationCompany = "", projectIdentifier = "", versionName = "";
    }

    /// <summary>The settings for internal builds, which aren't published in any store.</summary>
    public sealed class InternalPlatformSettings
    {
        public bool shouldUseInternalSettingsForLocalBuild;
        public string applicationIdentifier = "", additionalDefineSymbols = "";
    }
}
