using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>How strongly an image is greyed out, and its tint.</summary>
public struct ColoredGrayscaleArgs
{
    const float MaxCompression = 1, MaxEffectAmount = 1, MaxBrightnessAmount = 2;

    Color _tintColor;
    float _effectAmount, _brightnessAmount, _colorCompression;

    public ColoredGrayscaleArgs(Color tintColor, float effectAmount, float brightnessAmount, float colorCompression)
    {
        _tintColor = tintColor;
        (EffectAmount, BrightnessAmount, ColorCompression) = (effectAmount, brightnessAmount, colorCompression);
        Dirty = false;
    }

    public static ColoredGrayscaleArgs GetDefaultGrayscale => new(Color.White, 0.5f, 1, 1);
    public static ColoredGrayscaleArgs GetClearGrayscale => new(Color.White, 0, 1, 0);

    /// <summary>Whether a value may have changed since the last call of <see cref="MarkUpdated"/>.</summary>
    public bool Dirty { get; private set; }

    public Color TintColor
    {
        readonly get => _tintColor;
        set
        {
            if (_tintColor == value)
                return;
            _tintColor = value;
            Dirty = true;
        }
    }

    public float EffectAmount { readonly get => _effectAmount; set => Set(out _effectAmount, value, MaxEffectAmount); }
    public float BrightnessAmount { readonly get => _brightnessAmount; set => Set(out _brightnessAmount, value, MaxBrightnessAmount); }
    public float ColorCompression { readonly get => _colorCompression; set => Set(out _colorCompression, value, MaxCompression); }

    void Set(out float field, float value, float most)
    {
        field = Math.Clamp(value, 0, most);
        Dirty = true;
    }

    public void MarkUpdated() => Dirty = false;

    internal readonly PictureTone Tone => new(_effectAmount, _colorCompression, _brightnessAmount, _tintColor);
}
