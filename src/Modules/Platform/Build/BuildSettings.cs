using Brakkel.Core;

namespace Brakkel.Platform;

/// What a build brings along.
public sealed class BuildSettings : ScriptableSingleton<BuildSettings>
{
    /// Goes into every device id: with another salt, every player counts as a new one.
    string deviceIdHashSalt = "";
    /// "https://…", without a path. Where there is none, nobody is asked.
    string serverTimeHost = "", geoHost = "", abTestHost = "";
    /// The Base64 text of "name:password".
    string geoCredential = "";

    public static string DeviceIdHashSalt => Instance.deviceIdHashSalt;
    public static string ServerTimeHost => Instance.serverTimeHost;
    public static string GeoHost => Instance.geoHost;
    public static string AbTestHost => Instance.abTestHost;
    public static string GeoCredential => Instance.geoCredential;
}
