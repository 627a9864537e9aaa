using Brakkel.Engine;
using AndroidJavaProxyCallback = Modules.Platform.ZqAndroidJavaCallback.AndroidJavaProxyCallback;

namespace Modules.Platform;

/// A class of the device's side. The table holds everything that this device can do; who writes another call adds a line.
/// Calls come from any thread, one at a time. What they have to tell later, they tell on the main thread in a later frame, never within the call.
public sealed class DeviceClass(string name)
{
    static readonly Dictionary<string, Func<object?[], object?>> answers = new()
    {
        ["com.pandrel.ZqActivity.ZqActivity.ZqActivitySetCallbackChangeVisibleState"] = Silent(a => DeviceWindow.Watch((AndroidJavaProxyCallback)a[0]!)),
        ["com.pandrel.ZqActivity.ZqActivity.ZqActivityShowToast"] = Silent(a => DeviceToast.Show((string)a[0]!)),
        ["com.pandrel.ZqActivity.ZqActivity.ZqActivityShowPopup"] = Silent(a =>
            DeviceMessage.Show((string)a[0]!, (string)a[1]!, (bool)a[2]!, (string?[])a[3]!, [.. a[4..7].Cast<AndroidJavaProxyCallback?>()])),
        ["com.pandrel.ZqIndependentSound.ZqIndependentSound.Play"] = Silent(a => DeviceSound.Play((string)a[0]!)),
        ["com.pandrel.ZqIndependentSound.ZqIndependentSound.Stop"] = Silent(_ => DeviceSound.Stop()),
        ["com.pandrel.ZqNetworkReachability.ZqNetworkReachability.ZqNetworkReachabilityInit"] = Silent(a => DeviceNetwork.Watch((AndroidJavaProxyCallback)a[0]!)),
        ["com.pandrel.ZqNetworkReachability.ZqNetworkReachability.ZqNetworkReachabilityNetworkStatus"] = _ => DeviceNetwork.Status,
        // Only telephones have one.
        ["com.pandrel.Utilities.Utilities.UtilitiesGetGooglePlayAdvertisingId"] = _ => DeviceInfo.DefaultAdvertisingId,
        ["com.pandrel.Utilities.Utilities.UtilitiesGetMetaDataInt"] = _ => 0,
        ["org.orvel.foundation.storage.StorageService.getInternalStoragePath"] = _ => Folders.Data,
        ["org.orvel.foundation.storage.StorageService.getCacheStoragePath"] = _ => Folders.Cache,
        ["org.orvel.foundation.apphost.AppHost.run"] = _ => null,
        ["com.pandrel.ZqEeaLocationManager.ZqEeaLocationManager.ZqEEALocationManagerRequestLocation"] =
            Silent(a => MainThread.Post(() => ((AndroidJavaProxyCallback)a[2]!).OnCallback(BuildSettings.IsInEea))),
        ["com.pandrel.ZqEeaLocationManager.ZqEeaLocationManager.ZqEEALocationManagerIsLocationInEEAOrUknown"] = _ => BuildSettings.IsInEea,
        ["com.pandrel.ZqEeaLocationManager.ZqEeaLocationManager.ZqEEALocationManagerIsLocationReceived"] = _ => true,
        // Started is answered with 1; the keys stay out of the outbox.
        ["com.pandrel.ZqAppsFlyerManager.ZqAppsFlyerManager.ZqAppsFlyerInit"] = Silent(a => MainThread.Post(() => ((AndroidJavaProxyCallback)a[3]!).OnCallback(1, ""))),
        ["com.pandrel.ZqFacebookManager.ZqFacebookManager.ZqFacebookInit"] = _ => null,
        // A window turns when its owner turns the screen.
        ["android.provider.Settings$System.getInt"] = a => a[0] is "accelerometer_rotation" ? 1 : null,
    };

    /// Services outside this machine, whose library it lacks: every other call to them is put into the <see cref="Outbox"/>.
    static readonly Dictionary<string, string> outside = new()
    {
        ["com.pandrel.ZqAppsFlyerManager.ZqAppsFlyerManager"] = "AppsFlyer",
        ["com.pandrel.ZqFacebookManager.ZqFacebookManager"] = "Facebook",
        ["com.pandrel.ZqNotificationManager.ZqNotificationManager"] = "Notifications",
        ["com.pandrel.ZqSocialGPGS.ZqSocialGPGS"] = "Play Games",
        ["com.pandrel.ZqSocialGPGS.ZqLocalUserGPGS"] = "Play Games",
        ["com.pandrel.ZqSocialGPGS.ZqSavedGamesGPGS"] = "Play Games",
    };

    static readonly Dictionary<string, Func<object?[], object?>> pretended = [];
    static readonly HashSet<string> unanswered = [];

    public string Name => name;

    /// Calls that nobody has written yet: they do nothing and answer nothing.
    public static IReadOnlyCollection<string> Unanswered => unanswered;

    /// For tests: a device that answers this call, named with its class, in another way.
    public static void Pretend(string call, Func<object?[], object?> answer)
    {
        StaticState.Register(pretended.Clear);
        pretended[call] = answer;
    }

    public object? Call(string methodName, object?[] arguments)
    {
        string call = $"{name}.{methodName}";
        if (pretended.TryGetValue(call, out var answer) || answers.TryGetValue(call, out answer))
            return answer(arguments);
        if (outside.TryGetValue(name, out string? service))
        {
            Outbox.Put(service, methodName, DeviceMap.Join(arguments));
            return null;
        }
        if (unanswered.Add(call))
            CustomDebug.Log($"This device does not know {call}.");
        return null;
    }

    static Func<object?[], object?> Silent(Action<object?[]> call) => arguments =>
    {
        call(arguments);
        return null;
    };
}
