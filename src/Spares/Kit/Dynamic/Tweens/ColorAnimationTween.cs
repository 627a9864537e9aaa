using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

public sealed class ColorAnimationTween(TweenSettings settings) : AnimationTween<Color>(settings, settings.target.GetComponent<Image>()!.Color, settings.colorValue)
{
    readonly Image image = settings.target.GetComponent<Image>()!;

    protected override ShareTween MoveTo(Color value, float seconds) => image.ColorTo(value, seconds);
    protected override void Set(Color value) => image.Color = value;
}
