using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>The same condition as <see cref="IsMovingGroup"/>, for behaviour trees that don't control a hero.</summary>
public sealed class HeroIsMovingGroup : TreeTask
{
    protected override TreeStatus Tick() => ServicesHub.Instance.HeroesGroupService.IsMovingGroup() ? TreeStatus.Failure : TreeStatus.Success;
}
