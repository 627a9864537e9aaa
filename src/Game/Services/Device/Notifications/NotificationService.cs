using Brakkel.Commerce;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Modes;
using Brakkel.UI;
using Modules.General.Abstraction;
using Modules.Injection;
using Modules.Notification;
using Modules.Platform;

namespace Brakkel.Device;

/// Decides what the player is told while the game is away: each time it goes to the background, anew from what he has then.
/// The notification module listens, too, and later; it hands all this on to the device.
public sealed class NotificationService(
    IChestDataService chestDataService,
    NotificationSettings notificationSettings,
    IFarmDataService farmDataService,
    OfferService offerService,
    ILocalizationProvider localizationProvider,
    IEventModeDataService eventModeDataService) : IInitializable, IDisposable
{
    const int FirstHour = 10, LastHour = 22;
    /// Two notes lie further apart than this.
    static readonly TimeSpan Distance = TimeSpan.FromHours(1);

    readonly List<NotificationData> alreadyRegisteredNotifications = [];

    public void Initialize() => ZqApplicationStateRegister.OnApplicationEnteredBackground += OnApplicationEnteredBackground;
    public void Dispose() => ZqApplicationStateRegister.OnApplicationEnteredBackground -= OnApplicationEnteredBackground;

    void OnApplicationEnteredBackground(bool isEntered)
    {
        Log.Info($"Enter in OnApplicationEnteredBackground {isEntered}");
        alreadyRegisteredNotifications.Clear();
        if (isEntered)
            CreateNotifications();
    }

    /// The first ones have the first choice of times.
    void CreateNotifications()
    {
        NotificationManager.Instance.ClearAllNotifications();
        CreateChestNotification();
        CreateChestNotStartedNotification();
        CreateFarmNotification();
        CreateEventNotification();
        CreateOfferNotifications();
        CreateRemindPlayNotification();
    }

    /// The player waits for this one: it does not give way to others.
    void CreateChestNotification()
    {
        if (!chestDataService.HasProgressChestTimeForNotification(out var time) || Find(NotificationType.ChestAvailable) is not { } notification)
            return;
        Log.Info($"Chest notification will be in {time}");
        Register(notification, time);
    }

    void CreateChestNotStartedNotification()
    {
        if (chestDataService.GetChestsVo().Count == 0 || chestDataService.HasChestsInProgress(out _) || Find(NotificationType.ChestNotStarted) is not { } notification)
            return;
        Place(notification, Clock.Now.AddHours(notification.RemindTimeInHours), "ChestNotStarted notification will be in", "Lerped notification");
    }

    void CreateFarmNotification()
    {
        if (Find(NotificationType.FarmMissionsUpdated) is { } notification && farmDataService.DataVo is { } farm)
            Place(notification, farm.NextUpdateTime, " Farm Lerped notification", " Farm  notification");
    }

    void CreateEventNotification()
    {
        if (eventModeDataService.IsCurrentEventActive() && Find(NotificationType.EventNotification) is { } notification)
            Place(notification, eventModeDataService.DataVo.CurrentEventEndTime.AddHours(-notification.RemindTimeInHours), " Event Lerped notification", " Event  notification");
    }

    /// Those behind an offer that never ends are not told of.
    void CreateOfferNotifications()
    {
        if (Find(NotificationType.OfferNotification) is not { } notification)
            return;
        foreach (string id in offerService.TriggeredOffersVo.ActiveOffers.Select(static o => o.OfferId).TakeWhile(id => !offerService.GetOfferModelById(id).IsInfiniteOffer))
            Place(notification, offerService.GetExpiredOfferDate(id).AddHours(-notification.RemindTimeInHours),
                "CreateOfferNotifications notification will be in", "CreateOfferNotifications GetAvailableNotificationDataRecursively will be in");
    }

    void CreateRemindPlayNotification()
    {
        foreach (var notification in notificationSettings.GetAllNotificationByType(NotificationType.RemindPlay))
            Place(notification, Clock.Now.AddHours(notification.RemindTimeInHours), "CreateRemindPlayNotification notification", "Lerped notification");
    }

    Notification? Find(NotificationType type) => notificationSettings.GetNotificationByType(type);

    void Place(Notification notification, DateTime wanted, string wantedText, string placedText)
    {
        Log.Info($"{wantedText} {wanted}");
        var placed = GetAvailableNotificationDataRecursively(wanted);
        Log.Info($"{placedText} {placed}");
        Register(notification, placed);
    }

    void Register(Notification notification, DateTime time)
    {
        var note = NotificationDataBuilder.CreateNotificationData(notification, time, localizationProvider);
        alreadyRegisteredNotifications.Add(note);
        NotificationManager.Instance.RegisterLocalNotification(ref note);
    }

    DateTime GetAvailableNotificationDataRecursively(DateTime wanted)
    {
        var time = LerpDate(wanted);
        return alreadyRegisteredNotifications.Exists(other => (other.fireDate - time).Duration() < Distance)
            ? GetAvailableNotificationDataRecursively(time + Distance + TimeSpan.FromSeconds(1)) : time;
    }

    /// Nobody is woken at night.
    static DateTime LerpDate(DateTime time) => time.Hour switch
    {
        < FirstHour => time.AddHours(FirstHour - time.Hour),
        >= LastHour => time.AddDays(1).AddHours(FirstHour - time.Hour),
        _ => time,
    };
}
