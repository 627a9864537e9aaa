using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// The edges of the window flash when the leading hero is hurt.
public sealed class ScreenBlinker : Component
{
    [Bound(Optional = true)] Sprite? sprite;
    /// At rest.
    [Bound] Color color;
    /// Of the way there, and of the way back.
    [Bound] float blinkDuration;
    [Bound(Optional = true)] Ease inEase = Ease.Linear, outEase = Ease.Linear;
    Image? imageComponent;

    /// The squad comes later than the screen, and others may lead it.
    static ICharacterManager? heroManager => ServicesHub.Instance.HeroesGroupService.Heroes is [var first, ..] ? first : null;

    protected override void WhenStarted()
    {
        imageComponent = this.GetComponent<Image>();
        if (!imageComponent.Exists())
            return;
        (imageComponent.Sprite, imageComponent.Color) = (sprite, color);
        ServicesHub.Instance.EventsService.CharacterEvents.CharacterDamaged.Where(static hit => hit.Damage > 0 && hit.Target == heroManager).Subscribe(_ => Blink(imageComponent)).AddTo(this);
    }

    void Blink(Image image)
    {
        Tweens.Kill(SceneObject);
        image.FadeTo(1, blinkDuration).Eased(inEase).WhenCompleted(() => image.FadeTo(0, blinkDuration).Eased(outEase));
    }

    protected override void WhenDisabled()
    {
        if (!imageComponent.Exists())
            return;
        Tweens.Kill(SceneObject);
        imageComponent.Color = color;
    }
}
