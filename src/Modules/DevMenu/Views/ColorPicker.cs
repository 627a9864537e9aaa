using System.Numerics;
using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>A colour picker with a strip for the hue and a square for saturation and brightness.</summary>
public class ColorPicker : Component
{
    [Bound] PickedArea Shade = null!, Hue = null!;
    [Bound] Image Pure = null!, Sample = null!;
    [Bound] RectTransform ShadeMark = null!, HueMark = null!;
    [Bound] Label Code = null!;
    /// <summary>Hue, saturation and brightness, each from 0 to 1. Grey and black have no hue, so the previous hue is kept for them.</summary>
    Vector3 place = Vector3.UnitZ;
    Color color = Color.White;

    /// <summary>Raised when the tester has picked another colour.</summary>
    public event Action<Color>? OnColorChanged;

    /// <summary>The colour that is shown. Setting it doesn't raise <see cref="OnColorChanged"/>.</summary>
    public Color CurrentColor
    {
        get => color;
        set
        {
            if (value == color)
                return;
            color = value;
            place = ToPlace(value, place);
            Show();
        }
    }

    protected override void WhenCreated()
    {
        Shade.Picked += at => Pick(new(place.X, at.X, at.Y));
        Hue.Picked += at => Pick(place with { X = at.X });
        Show();
    }

    void Pick(Vector3 at)
    {
        place = at;
        var picked = ToColor(at) with { A = color.A };
        Show();
        Choose(picked);
    }

    /// <summary>Sets the colour and raises <see cref="OnColorChanged"/>, as if the tester had picked it.</summary>
    public void Choose(Color picked)
    {
        if (picked == color)
            return;
        color = picked;
        Show();
        OnColorChanged?.Invoke(picked);
    }

    void Show()
    {
        Pure.Color = ToColor(new(place.X, 1, 1));
        Put(ShadeMark, new(place.Y, place.Z));
        Put(HueMark, new(place.X, 0.5f));
        Sample.Color = color;
        Color32 bytes = color;
        Code.Text = $"{bytes.R:X2}{bytes.G:X2}{bytes.B:X2} {bytes.A:X2}";
    }

    static void Put(RectTransform mark, Vector2 share)
    {
        mark.AnchorMin = mark.AnchorMax = share;
        mark.Pivot = new(0.5f);
        mark.AnchoredPosition = Vector2.Zero;
    }

    static Color ToColor(Vector3 place)
    {
        return new(Channel(5), Channel(3), Channel(1));

        float Channel(int corner)
        {
            float way = (corner + place.X * 6) % 6;
            return place.Z * (1 - place.Y * Math.Clamp(Math.Min(way, 4 - way), 0, 1));
        }
    }

    static Vector3 ToPlace(Color color, Vector3 former)
    {
        float most = Math.Max(color.R, Math.Max(color.G, color.B)), spread = most - Math.Min(color.R, Math.Min(color.G, color.B));
        if (spread <= 0)
            return new(former.X, most > 0 ? 0 : former.Y, most);
        float hue = most == color.R ? (color.G - color.B) / spread : most == color.G ? 2 + (color.B - color.R) / spread : 4 + (color.R - color.G) / spread;
        return new((hue + 6) % 6 / 6, spread / most, most);
    }
}
