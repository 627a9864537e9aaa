using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// Fails while the way ahead is free for longer than the distance.
public sealed class CheckNavmeshDistance : EnemyConditional
{
    const float PredictionAccuracyMeter = 1;

    SharedFloat Distance = null!;

    protected override TreeStatus Tick()
    {
        var root = Enemy.Transform;
        var end = NavMeshHelper.GetPredictionTarget(root.Position, 2 * Distance.Value, root.Forward, PredictionAccuracyMeter);
        return FailsWhile(Distance.Value < Vector3.Distance(root.Position, end));
    }
}
