using System.Numerics;
using Jitter2;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Brakkel.Benchmarks;

/// <summary>The bodies of <see cref="Fray"/> in the bare physics package, with the package's own shapes.</summary>
sealed class BareFray : IFray
{
    readonly World world = new() { SolveMode = SolveMode.Deterministic, SubstepCount = 2 };
    readonly List<RigidBody> bodies = [];

    public BareFray()
    {
        foreach (var (at, size) in Fray.Blocks())
        {
            var block = world.CreateRigidBody();
            (block.MotionType, block.Position) = (MotionType.Static, new(at.X, at.Y, at.Z));
            block.AddShape(new BoxShape(size.X, size.Y, size.Z));
        }
        for (int i = 0; i < Fray.Count; i++)
        {
            var body = world.CreateRigidBody();
            var at = Fray.Place(i);
            body.Position = new(at.X, at.Y, at.Z);
            body.AddShape(new CapsuleShape(Fray.Radius, Fray.Height - 2 * Fray.Radius));
            body.SetMassInertia(1);
            body.Damping = (0, 0.001f);
            bodies.Add(body);
        }
    }

    public void Tick() => world.Step(Fray.Step, multiThread: false);

    public void Kick(Random luck)
    {
        foreach (var body in bodies)
            body.Velocity += JVector.UnsafeFrom<Vector3>(Fray.Throw(luck));
    }
}
