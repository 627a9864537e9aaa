using Brakkel.Engine;
using R3;

namespace Modules.Tarnlet;

/// A popup may lack some of the buttons that its class knows.
static class OptionalButtons
{
    public static void SetInteractable(this Button? button, bool isInteractable)
    {
        if (button.Exists())
            button.IsInteractable = isInteractable;
    }

    /// Popups listen to their buttons only while they are switched on.
    public static void Connect(this Button? button, Action<Unit> press)
    {
        if (button.Exists())
            button.Clicked.Add(press);
    }

    public static void Disconnect(this Button? button, Action<Unit> press)
    {
        if (button.Exists())
            button.Clicked.Remove(press);
    }
}
