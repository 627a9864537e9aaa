using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Notification;

/// <summary>A screen for trying out notifications. They are passed to the device when the window is minimised.</summary>
public sealed class DemoNotificationController : Component
{
    const string Text = "Test notification text";

    [Bound] Button minuteButton = null!, hourButton = null!, weekButton = null!, clearButton = null!;

    static NotificationManager Manager => NotificationManager.Instance;

    protected override void WhenStarted()
    {
        Manager.Initialize();
        minuteButton.Clicked.Add(_ => Register("testId0", TimeSpan.FromMinutes(1), 1));
        hourButton.Clicked.Add(_ => Register("testId1", TimeSpan.FromHours(1), 1));
        weekButton.Clicked.Add(_ => Register("testId2", TimeSpan.FromMinutes(1), 7));
        clearButton.Clicked.Add(_ => Manager.ClearAllNotifications());
    }

    static void Register(string id, TimeSpan delay, int days)
    {
        var note = new NotificationData(id, Text, Clock.Now + delay, days);
        Manager.RegisterLocalNotification(ref note);
    }
}
