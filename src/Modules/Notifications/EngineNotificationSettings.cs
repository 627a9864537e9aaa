using Brakkel.Core;

namespace Modules.Notification;

public sealed class EngineNotificationSettings : ScriptableSingleton<EngineNotificationSettings>
{
    public const string
        NotificationChannelId = "default_channel",
        NotificationChannelName = "Application Notifications",
        NotificationChannelDescription = "All application android notifications";

    bool defaultEnabledNotifications = true;
    string smallIconName = "app_icon_small", largeIconName = "app_icon_large";
    /// <summary>Only for devices that have these options.</summary>
    bool showInForeground = true, autoSendRequest = true;

    public static string ChannelId => NotificationChannelId;
    public static string ChannelName => NotificationChannelName;
    public static string ChannelDescription => NotificationChannelDescription;

    public static bool DefaultEnabledNotifications => Instance.defaultEnabledNotifications;
    public static string SmallIconName => Instance.smallIconName;
    public static string LargeIconName => Instance.largeIconName;
}
