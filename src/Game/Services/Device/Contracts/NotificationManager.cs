using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Platform;
using Modules.General.Abstraction;

namespace Brakkel.Device;

/// Stands in until the machine's notifications can be used: it keeps the player's wish and refuses every note.
[InitQueueService(6, typeof(INotificationManager))]
public class NotificationManager : INotificationManager, IInitializableService
{
    public const string AreNotificationsEnabledKey = "are_notifications_enabled";

    static NotificationManager? instance;
    bool areNotificationsEnabled = true;
    Action? onCompleteCallback;

    public NotificationManager()
    {
        instance = this;
        StaticState.Register(static () => instance = null);
    }

    /// The one of the start-up queue, once it has been made.
    public static NotificationManager Instance => instance ?? new();

    public bool AreNotificationsEnabled
    {
        get => areNotificationsEnabled;
        set
        {
            if (areNotificationsEnabled == value)
                return;
            areNotificationsEnabled = value;
            CustomPlayerPrefs.SetBool(AreNotificationsEnabledKey, value);
        }
    }

    public Dictionary<string, List<string>> RegisteredNotificationsIdentifiers { get; } = [];

    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback)
    {
        this.onCompleteCallback = onCompleteCallback;
        Initialize();
    }

    public void Initialize()
    {
        areNotificationsEnabled = CustomPlayerPrefs.GetBool(AreNotificationsEnabledKey, true);
        var complete = onCompleteCallback;
        onCompleteCallback = null;
        complete?.Invoke();
    }

    public bool RegisterLocalNotification(ref NotificationData notificationData) => false;
    public void UnregisterLocalNotification(string notificationId) { }
    public void ClearAllNotifications() { }
}
