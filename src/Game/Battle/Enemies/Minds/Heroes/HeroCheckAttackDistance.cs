using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Fails while the hero's target is close enough to the squad for the hero to run to it.</summary>
public sealed class HeroCheckAttackDistance : HeroConditional
{
    SharedFloat DistanceSwitchAttackMode = null!;

    protected override TreeStatus Tick() => FailsWhile(UtilsAndHelpers.GetConditionHeroAttackAverageDistance(Hero, DistanceSwitchAttackMode.Value));
}
