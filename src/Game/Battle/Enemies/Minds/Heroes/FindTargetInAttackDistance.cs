using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Waits until the hero's target is close to the hero.</summary>
public sealed class FindTargetInAttackDistance : HeroAction
{
    SharedFloat DistanceSwitchAttackMode = null!;
    SharedTransform TargetTransform = null!;

    protected override TreeStatus Tick()
    {
        TargetTransform.Value = Target!;
        return Target is { } target && Vector3.Distance(Root.Position, target.Position) < DistanceSwitchAttackMode.Value ? TreeStatus.Success : TreeStatus.Running;
    }
}
