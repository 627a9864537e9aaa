using Brakkel.Engine;
using Modules.General.Utilities;

namespace Modules.Platform;

/// Who this device is, to analytics and consent. The device id tells nothing about the machine itself.
public static class DeviceInfo
{
    public const string DefaultAdvertisingId = "00000000-0000-0000-0000-000000000000";
    const string DeviceIdKey = "deviceIdKey";

    static string uuid = "", deviceId = "";

    /// Drawn once for this player on this machine, and kept apart from the preferences: clearing those changes no device id.
    /// Where it cannot be kept, it holds until the program ends.
    public static string UUID
    {
        get
        {
            if (uuid.Length > 0)
                return uuid;
            StaticState.Register(static () => uuid = "");
            uuid = Guid.NewGuid().ToString();
            try
            {
                string file = Path.Combine(Folders.Data, "device");
                if (File.Exists(file))
                    uuid = File.ReadAllText(file);
                else
                    SafeFile.Write(file, uuid);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Exception(error);
            }
            return uuid;
        }
    }

    public static string OperationSystemVersion => Environment.OSVersion.Version.ToString();

    /// Calls back within the call.
    public static void RequestDeviceId(Action<string>? callback)
    {
        if (deviceId.Length == 0)
        {
            StaticState.Register(static () => deviceId = "");
            deviceId = StorageUtility.Instance.Load(DeviceIdKey);
        }
        if (deviceId.Length == 0)
        {
            deviceId = HashUtilities.Sha1Hash(UUID.ToLowerInvariant(), BuildSettings.DeviceIdHashSalt);
            StorageUtility.Instance.Save(DeviceIdKey, deviceId);
        }
        callback?.Invoke(deviceId);
    }

    /// `delay` milliseconds would pass between two looks at an answer; it is there at once.
    public static Task<string> RequestDeviceIdAsync(int delay)
    {
        var answer = new TaskCompletionSource<string>();
        RequestDeviceId(answer.SetResult);
        return answer.Task;
    }
}
