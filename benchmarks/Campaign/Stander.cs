using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Benchmarks;

/// Steers the squad like somebody who pays little attention: it walks a little, mostly after an enemy or towards the gate,
/// and stands a little, never out of anybody's way.
sealed class Stander : Wanderer
{
    const float Walk = 0.8f, Rest = 1;
    /// So near to the gate he waits.
    const float GateDistance = 4;

    bool stands;

    protected override (Vector2 Direction, float Seconds) Choose(Vector3 squad, Vector3 gate)
    {
        stands = !stands;
        return stands ? (default, Rest) : (ChooseWay(squad, gate), Walk);
    }

    static Vector2 ChooseWay(Vector3 squad, Vector3 gate)
    {
        float lot = Luck.Value;
        if (lot > 0.9f)
            return Anywhere();
        if (ServicesHub.Instance.EnemyService.GetNearestEnemy(squad, out float distance) is { } enemy && (distance > Sight || lot < 0.5f))
            return Towards(squad, enemy.Root.Transform.Position);
        return Vector3.Distance(gate, squad) < GateDistance ? default : Towards(squad, gate);
    }
}
