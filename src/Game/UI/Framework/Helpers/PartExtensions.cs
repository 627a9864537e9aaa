using Brakkel.Engine;

namespace Brakkel.UI;

/// For views with several templates, each of which has only the parts that it needs.
public static class PartExtensions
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

    /// From now on this bar shows the slider's value.
    public static void FillWith(this Slider slider, Component bar)
    {
        var fill = bar.GetComponent<Image>()!;
        // The former one may still be seen behind it.
        if (slider.Fill.Exists())
            slider.Fill.FillAmount = 0;
        (fill.Kind, fill.FillAmount) = (ImageKind.Filled, slider.Share);
        slider.Fill = fill;
    }

    /// Without a sprite the template's own picture stays.
    public static void Paint(this Image? part, Sprite? sprite)
    {
        if (part.Exists() && sprite is not null)
            part.Sprite = sprite;
    }
}
