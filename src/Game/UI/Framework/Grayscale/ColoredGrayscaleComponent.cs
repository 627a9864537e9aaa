using Brakkel.Engine;

namespace Brakkel.UI;

/// Greys an image out, for cards and factions that cannot be had now. Its values may be set before it is switched on.
public sealed class ColoredGrayscaleComponent : Component
{
    ColoredGrayscaleArgs _grayscaleArgs = ColoredGrayscaleArgs.GetDefaultGrayscale;
    bool _grayscaled;

    /// That of its own object, if no other is given.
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

    /// Also switches the effect on.
    public void RestoreEffectsDefaults()
    {
        _grayscaleArgs = ColoredGrayscaleArgs.GetDefaultGrayscale;
        Grayscaled = true;
    }
}
