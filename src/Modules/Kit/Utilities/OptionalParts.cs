using Brakkel.Engine;
using R3;

namespace Modules.Tarnlet;

/// A screen may lack some of the parts that its class knows.
static class OptionalParts
{
    public static void SetShown(this SceneObject? part, bool isShown)
    {
        if (part.Exists())
            part.IsActive = isShown;
    }

    public static void SetText(this Label? label, string text)
    {
        if (label.Exists())
            label.Text = text;
    }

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
