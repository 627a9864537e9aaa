using System.ComponentModel;
using System.Diagnostics;
using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Notification;

/// Stands in for the device's notifications: while the game is minimised it shows what is due with the desktop's own `notify-send`.
/// The log lists what waits, for desktops without that. What is still waiting when the game ends is not shown.
public static class DeviceNotifications
{
    /// Frames stand still meanwhile, so a timer looks. A machine that has slept shows at once what it missed.
    static readonly TimeSpan TimeBetweenLooks = TimeSpan.FromSeconds(1);

    static readonly Dictionary<string, NotificationChannel> channels = [];
    static readonly SortedDictionary<int, DeviceNotification> waiting = [];
    static Timer? timer;
    static int lastId;

    public static IReadOnlyList<DeviceNotification> Waiting
    {
        get
        {
            lock (waiting)
                return [.. waiting.Values];
        }
    }

    /// A desktop opens no game by a click on one of its notifications.
    public static string? LastIntentData => null;

    public static void RegisterChannel(NotificationChannel channel)
    {
        StaticState.Register(Forget);
        channels[channel.Id] = channel;
    }

    /// Gives it a number; 0, and nothing else, on a channel that is not there.
    public static int Send(DeviceNotification notification, string channelId)
    {
        if (!channels.ContainsKey(channelId))
            return 0;
        Log.Info($"Notification on {notification.FireTime:ddd d MMM, HH:mm}: {notification.Title}. {notification.Text}");
        string game = TargetSettings.ApplicationName;
        lock (waiting)
        {
            waiting.Add(++lastId, notification);
            timer ??= new(_ => ShowDue(game), null, TimeBetweenLooks, TimeBetweenLooks);
            return lastId;
        }
    }

    public static void Cancel(int id)
    {
        lock (waiting)
            waiting.Remove(id);
    }

    public static void CancelAll()
    {
        lock (waiting)
        {
            waiting.Clear();
            timer?.Dispose();
            timer = null;
        }
    }

    static void Forget()
    {
        CancelAll();
        channels.Clear();
    }

    static void ShowDue(string game)
    {
        List<KeyValuePair<int, DeviceNotification>> due;
        lock (waiting)
        {
            due = [.. waiting.Where(static w => w.Value.FireTime <= Clock.Now)];
            foreach (var (id, _) in due)
                waiting.Remove(id);
        }
        foreach (var (_, notification) in due)
            Show(game, notification);
    }

    static void Show(string game, DeviceNotification notification)
    {
        try
        {
            Process.Start("notify-send", ["--app-name", game, "--", notification.Title, notification.Text]).Dispose();
        }
        catch (Win32Exception)
        {
            // This desktop has none.
        }
    }
}
