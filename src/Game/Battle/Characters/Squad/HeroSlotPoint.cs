using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// <summary>For developers: marks a hero's place in the squad, to help tune the formation.</summary>
public class HeroSlotPoint : Component
{
    [Bound] Transform radius = null!;
    IHeroesGroupService group = null!;
    ICharacterManager target = null!;

    public void Initialize(ICharacterManager hero, float positionRadius)
    {
        target = hero;
        radius.LocalScale = new Vector3(positionRadius);
    }

    protected override void WhenStarted()
    {
        group = ServicesHub.Instance.HeroesGroupService;
        ServicesHub.Instance.UaService.UaDebug.OnGroupTargetUpdated.Subscribe(UpdatePointVisibility).AddTo(this);
    }

    protected override void WhenUpdated() => Transform.Position = group.GetHeroTargetPosition(target);

    public void UpdatePointVisibility(bool value)
    {
        radius.Switch(value);
    }
}
