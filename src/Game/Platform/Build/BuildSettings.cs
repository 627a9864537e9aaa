using Brakkel.Core;

namespace Brakkel.Platform;

/// What a build brings along.
public sealed class BuildSettings : ScriptableSingleton<BuildSettings>
{
    /// Goes into every device id: with another salt, every player counts as a new one.
    string deviceIdHashSalt = "";

    public static string DeviceIdHashSalt => Instance.deviceIdHashSalt;
}
