using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// Fails while the hero's target is near enough to the squad to be run down.
public sealed class HeroCheckAttackDistance : HeroConditional
{
    SharedFloat DistanceSwitchAttackMode = null!;

    protected override TreeStatus Tick() => FailsWhile(UtilsAndHelpers.GetConditionHeroAttackAverageDistance(Hero, DistanceSwitchAttackMode.Value));
}
