using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// A round shadow that stays on the ground whatever its owner does. Machines that draw no real ones show it under characters,
/// in the theme's colour; under shots it always lies.
public sealed class FakeShadowController : Component
{
    /// Just above the ground.
    const float ShadowPlane = 0.015f;
    /// A blow may push its owner so far into the ground.
    const float Sunk = -0.3f;

    /// There before it is ever shown.
    GroundShadow Shadow => field ??= this.GetComponent<GroundShadow>()!;

    public void Init(ICharacterManager characterManager)
    {
        Shadow.Size = characterManager.SkinHandler.Renderers[0].Model!.Body.Footprint;
        if (DataHub.Instance.Themes.Find(ServicesHub.Instance.LevelService.ActiveLevelTheme) is { } theme)
            Shadow.Tint = theme.fakeShadowColor;
        var events = ServicesHub.Instance.EventsService.CharacterEvents;
        events.CharacterOverkilled.Where(d => d.CharacterManager == characterManager).Subscribe(_ => Disable()).AddTo(this);
        events.CharacterDied.Where(c => c == characterManager).Subscribe(_ => Disable()).AddTo(this);
    }

    public void Reset() => Shadow.IsOn = true;
    public void BulletResetView() => Reset();
    public void Disable() => Shadow.IsOn = false;

    protected override void WhenLateUpdated()
    {
        var owner = Transform.Parent!.Position;
        Transform.SetPositionAndRotation(owner with { Y = ShadowPlane }, Quaternion.Identity);
        // Nothing throws a shadow up from the bottom of the sea.
        Transform.LocalScale = owner.Y < Sunk ? Vector3.Zero : Vector3.One;
    }
}
