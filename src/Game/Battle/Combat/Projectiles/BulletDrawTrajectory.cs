using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;
using Brakkel.Tools.DevMenu;

namespace Brakkel.Battle.Combat;

/// <summary>For developers: draws how a projectile flies, where it aims and what it hits. Can be added to a projectile for debugging.</summary>
public sealed class BulletDrawTrajectory : IGizmoComponent
{
    const int CurveSteps = 100;
    /// <summary>The smallest distance between two points of the drawn trajectory.</summary>
    const float PointDistance = 0.4f;

    static readonly Color red = new(1, 0, 0), green = new(0, 1, 0), blue = new(0, 0, 1), yellow = new(1, 0.92f, 0), cyan = new(0, 1, 1);

    public bool ShowAmimationCurve, ShowAimTargets;
    public float TrajectoryPointDirectionRayLenght = 0.2f, SphereRadius = 0.1f;

    readonly List<BulletTrajectoryData> trajectory = [];
    IBulletBehaviour? bulletBehaviour;

    protected override void WhenStarted()
    {
        base.WhenStarted();
        bulletBehaviour = this.GetComponent<IBulletBehaviour>();
    }

    protected override void WhenDisabled() => trajectory.Clear();

    protected override void WhenLateUpdated()
    {
        if (bulletBehaviour is { WasDestroyed: true })
            return;
        if (trajectory.Count == 0 || Vector3.Distance(trajectory[^1].Position, Transform.Position) >= PointDistance)
            trajectory.Add(new(Transform.Position, Transform.Forward));
    }

    protected override void CustomOnDrawGizmos(Sketch sketch)
    {
        if (bulletBehaviour is not { } bullet || !bullet.Component.Exists())
            return;
        float range = bullet.GetBulletRange();
        var way = bullet.Direction.Normalized();
        sketch.Line(bullet.StartPos, bullet.StartPos + way * range, red);
        DrawTrajectory(sketch);
        if (ShowAmimationCurve)
            for (int i = 0; i <= CurveSteps; i++)
            {
                float share = (float)i / CurveSteps;
                sketch.Cube(bullet.StartPos + bullet.Direction * (share * range) + Vector3.UnitY * (range * bullet.FlightCurve.Evaluate(share)), 0.1f, Color.White);
            }
        if (bullet.CollisionHit is { } hit)
        {
            sketch.Ball(hit.Point, 0.2f, blue);
            sketch.Line(hit.Point, hit.Point + hit.Normal, green);
        }
        if (ShowAimTargets)
        {
            sketch.Ball(bullet.GetAimPoint(), 0.18f, cyan);
            sketch.Ball(bullet.StartAimPoint, 0.18f, red);
        }
        if (bullet.EnemyCharacterManager is { } target && target.Exists() && target.Root.Exists())
            DrawTarget(sketch, target);
    }

    void DrawTrajectory(Sketch sketch)
    {
        for (int i = 1; i < trajectory.Count; i++)
        {
            var (position, direction) = trajectory[i - 1];
            sketch.Line(position, trajectory[i].Position, yellow);
            sketch.Ball(position, SphereRadius, yellow);
            sketch.Line(position, position + direction * TrajectoryPointDirectionRayLenght, blue);
        }
    }

    /// <summary>Draws the part of the target's body at which shots may be aimed.</summary>
    static void DrawTarget(Sketch sketch, ICharacterManager target)
    {
        if (target.HitCollider is not CapsuleCollider body)
            return;
        var (side, top, bottom) = (target.CharacterInfo.ColliderOffsets.X, target.CharacterInfo.ColliderOffsets.Y, target.CharacterInfo.ColliderOffsets.Z);
        float width = 2 * (body.Radius - side);
        sketch.Box(body.Transform.TransformPoint(body.Center) + Vector3.UnitY * ((bottom - top) / 2), new(width, body.Height - top - bottom, width), yellow);
    }
}
