using Brakkel.Core;

namespace Modules.Platform;

/// What a build brings along.
public sealed class BuildSettings : ScriptableSingleton<BuildSettings>
{
    /// Goes into every device id: with another salt, every player counts as a new one.
    string deviceIdHashSalt = "";
    /// "https://…", without a path. Where there is none, nobody is asked.
    string serverTimeHost = "", geoHost = "", abTestHost = "";
    /// The same for the pages that a player reads.
    string websiteHost = "", storeHost = "";
    /// The Base64 text of "name:password".
    string geoCredential = "";
    /// Telephones find out by themselves whether they are in the European Economic Area. This machine says what stands here.
    bool isInEea = true;

    public static string DeviceIdHashSalt => Instance.deviceIdHashSalt;
    public static string ServerTimeHost => Instance.serverTimeHost;
    public static string GeoHost => Instance.geoHost;
    public static string AbTestHost => Instance.abTestHost;
    public static string WebsiteHost => Instance.websiteHost;
    public static string StoreHost => Instance.storeHost;
    public static string GeoCredential => Instance.geoCredential;
    public static bool IsInEea => Instance.isInEea;
}
