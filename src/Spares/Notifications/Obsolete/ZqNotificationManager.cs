using System.Globalization;
using Brakkel.Core;
using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Notification.Obsolete;

/// <summary>
/// The former way to schedule notifications, through a library of the device. Use <see cref="Notification.NotificationManager"/> instead.
/// </summary>
public sealed class ZqNotificationManager
{
    const string
        METHOD_INIT = "ZqNotificationInit",
        METHOD_SCHEDULE = "ZqNotificationScheduleLocalNotification",
        METHOD_CANCEL_ALL_WITH_KEY = "ZqNotificationCancelAllLocalNotificationWithKey";

    static string? notificationIconName, viewIconName, viewBackgroundName;
    static int titleColor, descriptionColor;

    public static void Init()
    {
        StaticState.Register(static () => (notificationIconName, viewIconName, viewBackgroundName, titleColor, descriptionColor) = (null, null, null, 0, 0));
        var settings = ZqNotificationSettings.Instance;
        (notificationIconName, viewIconName, viewBackgroundName) = (NameOf(settings.notificationIconTexture), NameOf(settings.viewIconTexture), NameOf(settings.viewBackgroundTexture));
        (titleColor, descriptionColor) = (settings.titleColor.ToInt(), settings.descriptionColor.ToInt());
        Call(METHOD_INIT);

        static string? NameOf(Sprite? picture) => Path.GetFileName(picture?.Path);
    }

    public static void ScheduleLocalNotification(NotificationData data) =>
        Schedule(data.Key, data.Id, data.Title, data.Description, data.FireDate, data.DaysRepeat, data.CustomViewFactoryClassName);

    public static void ScheduleLocalNotification(string key, string id, string title, string description, DateTime fireDate, int daysRepeat) =>
        Schedule(key, id, title, description, fireDate, daysRepeat, null);

    static void Schedule(string key, string id, string title, string? description, DateTime fireDate, int daysRepeat, string? viewFactory) =>
        Call(METHOD_SCHEDULE, key, id, notificationIconName, viewIconName, viewBackgroundName, title, titleColor, description, descriptionColor,
            fireDate.ToString("G", CultureInfo.CurrentCulture), daysRepeat, viewFactory);

    public static void CancelAllLocalNotification(string key) => Call(METHOD_CANCEL_ALL_WITH_KEY, key);

    static void Call(string method, params object?[] arguments) => ZqAndroidJavaSingletone<ZqNotificationManager>.CallStatic(method, arguments);
}
