using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Greys out an image, for cards and factions that aren't available. Its values can be set before the effect is switched on.</summary>
public sealed class ColoredGrayscaleComponent : Component
{
    ColoredGrayscaleArgs _grayscaleArgs = ColoredGrayscaleArgs.GetDefaultGrayscale;
    bool _grayscaled;

    /// <summary>The image to grey out. When none is set, the image on the same object is used.</summary>
    public Image? Image { get; set; }

    public bool Grayscaled
    {
        get => _grayscaled;
        set
        {
            _grayscaled = value;
            UpdateState();
        }
    }

    public Color TintColor { get => _grayscaleArgs.TintColor; set { _grayscaleArgs.TintColor = value; UpdateIfNeeded(); } }
    public float EffectAmount { get => _grayscaleArgs.EffectAmount; set { _grayscaleArgs.EffectAmount = value; UpdateIfNeeded(); } }
    public float BrightnessAmount { get => _grayscaleArgs.BrightnessAmount; set { _grayscaleArgs.BrightnessAmount = value; UpdateIfNeeded(); } }
    public float ColorCompression { get => _grayscaleArgs.ColorCompression; set { _grayscaleArgs.ColorCompression = value; UpdateIfNeeded(); } }
    public ColoredGrayscaleArgs GrayscaleArgs { get => _grayscaleArgs; set { _grayscaleArgs = value; UpdateState(); } }

    protected override void WhenCreated() => UpdateEssentials();

    public void UpdateEssentials()
    {
        if (!Image.Exists())
            Image = this.GetComponent<Image>();
        UpdateState();
    }

    public void UpdateIfNeeded()
    {
        if (_grayscaleArgs.Dirty)
            UpdateState();
    }

    public void UpdateState()
    {
        if (Image.Exists())
            Image.Tone = _grayscaled ? _grayscaleArgs.Tone : PictureTone.Plain;
        _grayscaleArgs.MarkUpdated();
    }

    public void DisableEffect() => Grayscaled = false;

    /// <summary>Resets all values to their defaults and switches the effect on.</summary>
    public void RestoreEffectsDefaults()
    {
        _grayscaleArgs = ColoredGrayscaleArgs.GetDefaultGrayscale;
        Grayscaled = true;
    }
}
