using System.Numerics;

namespace Brakkel.Engine;

/// <summary>Tweens that move, fade, colour and fill elements of the user interface.</summary>
public static class InterfaceTweens
{
    public static ValueTween<RectTransform> AnchoredMoveTo(this RectTransform rect, Vector2 to, float seconds) =>
        Start(rect, static r => new(r.AnchoredPosition, 0, 0), static (r, v) => r.AnchoredPosition = new(v.X, v.Y), new(to, 0, 0), seconds);

    public static ValueTween<RectTransform> AnchoredXTo(this RectTransform rect, float to, float seconds) =>
        Start(rect, static r => new(r.AnchoredPosition.X), static (r, v) => r.AnchoredPosition = r.AnchoredPosition with { X = v.X }, new(to), seconds);

    public static ValueTween<RectTransform> AnchoredYTo(this RectTransform rect, float to, float seconds) =>
        Start(rect, static r => new(r.AnchoredPosition.Y), static (r, v) => r.AnchoredPosition = r.AnchoredPosition with { Y = v.X }, new(to), seconds);

    public static ValueTween<CanvasGroup> FadeTo(this CanvasGroup group, float alpha, float seconds) =>
        Start(group, static g => new(g.Alpha), static (g, v) => g.Alpha = v.X, new(alpha), seconds);

    public static ValueTween<Graphic> FadeTo(this Graphic graphic, float alpha, float seconds) =>
        Start(graphic, static g => new(g.Alpha), static (g, v) => g.Alpha = v.X, new(alpha), seconds);

    public static ValueTween<Graphic> ColorTo(this Graphic graphic, Color to, float seconds) =>
        Start(graphic, static g => new(g.Color.R, g.Color.G, g.Color.B, g.Color.A), static (g, v) => g.Color = new(v.X, v.Y, v.Z, v.W), new(to.R, to.G, to.B, to.A), seconds);

    public static ValueTween<Image> FillTo(this Image image, float amount, float seconds) =>
        Start(image, static i => new(i.FillAmount), static (i, v) => i.FillAmount = v.X, new(amount), seconds);

    public static ValueTween<Slider> ValueTo(this Slider slider, float value, float seconds) =>
        Start(slider, static s => new(s.Value), static (s, v) => s.Value = v.X, new(value), seconds);

    /// <summary>Shows a text letter by letter at a constant speed. Tags apply from the start and take no time.</summary>
    public static ShareTween TypeTo(this Label label, string text, float seconds) =>
        Tweens.Start(new CallTween(seconds, share => label.VisibleLetters = share >= 1 ? int.MaxValue : (int)(label.LetterCount * share)))
            .On(label).Eased(Ease.Linear).WhenStarted(() => label.Text = text);

    static ValueTween<T> Start<T>(T thing, Func<T, Vector4> get, Action<T, Vector4> set, Vector4 to, float seconds) where T : class =>
        Tweens.Start(new ValueTween<T>(thing, get, set, to, seconds));
}
