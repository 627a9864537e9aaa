namespace Brakkel.Engine;

/// <summary>Changes parts of a template that not every template has. When a part is missing, these methods do nothing.</summary>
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

    /// <summary>Changes the sprite of an image. When the new sprite is null, the current one stays.</summary>
    public static void Paint(this Image? part, Sprite? sprite)
    {
        if (part.Exists() && sprite is not null)
            part.Sprite = sprite;
    }
}
