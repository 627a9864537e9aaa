using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Fails while the player moves the squad.</summary>
public sealed class IsMovingGroup : HeroConditional
{
    protected override TreeStatus Tick() => FailsWhile(ServicesHub.Instance.HeroesGroupService.IsMovingGroup());
}
