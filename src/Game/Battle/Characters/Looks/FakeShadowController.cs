using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// A flat shadow that stays on the ground whatever its owner does. It is an effect on the same object, in the theme's colour.
public sealed class FakeShadowController : Component
{
    /// Just above the ground.
    const float ShadowPlane = 0.015f;

    EffectPlayer? shadow;

    protected override void WhenCreated() => shadow = this.GetComponent<EffectPlayer>();

    public void Init(ICharacterManager characterManager)
    {
        if (shadow.Exists() && ServicesHub.Instance.LevelService.ActiveLevelTheme is { Length: > 0 } theme)
            shadow.Tint = DataHub.Instance.Themes.GetThemeSettings(theme).fakeShadowColor;
        var events = ServicesHub.Instance.EventsService.CharacterEvents;
        events.CharacterOverkilled.Where(d => d.CharacterManager == characterManager).Subscribe(_ => Disable()).AddTo(this);
        events.CharacterDied.Where(c => c == characterManager).Subscribe(_ => Disable()).AddTo(this);
    }

    public void Reset() => Show(true);
    public void BulletResetView() => Show(true);
    public void Disable() => Show(false);

    void Show(bool isShown)
    {
        if (shadow.Exists())
            shadow.IsOn = isShown;
    }

    protected override void WhenUpdated()
    {
        Transform.Position = Transform.Position with { Y = ShadowPlane };
        Transform.Rotation = System.Numerics.Quaternion.Identity;
    }
}
