using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

public sealed class HeroIsDeath : HeroConditional
{
    protected override TreeStatus Tick() => FailsWhile(Hero.StatsHandler.IsDead);
}
