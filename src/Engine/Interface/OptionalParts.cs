namespace Brakkel.Engine;

/// A class may know more parts than each of its templates has.
public static class OptionalParts
{
    public static void Switch(this SceneObject? part, bool isOn)
    {
        if (part.Exists())
            part.IsActive = isOn;
    }

    public static void Switch(this Component? part, bool isOn)
    {
        if (part.Exists())
            part.SceneObject.IsActive = isOn;
    }

    public static void Write(this Label? part, string text)
    {
        if (part.Exists())
            part.Text = text;
    }

    /// Without a sprite the template's own picture stays.
    public static void Paint(this Image? part, Sprite? sprite)
    {
        if (part.Exists() && sprite is not null)
            part.Sprite = sprite;
    }
}
