using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Fails while the enemy can walk farther than Distance straight ahead.</summary>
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
