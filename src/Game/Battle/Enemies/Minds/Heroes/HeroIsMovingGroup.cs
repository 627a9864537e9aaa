using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// As <see cref="IsMovingGroup"/>, for trees without a hero.
public sealed class HeroIsMovingGroup : TreeTask
{
    protected override TreeStatus Tick() => ServicesHub.Instance.HeroesGroupService.IsMovingGroup() ? TreeStatus.Failure : TreeStatus.Success;
}
