using Brakkel.Engine;
using Jitter2;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Brakkel.Benchmarks;

/// The physics package alone, with the same room and as many bodies in the same places. Nobody is steered, so they are pushed about.
sealed class BareRoom
{
    const float Push = 3;

    readonly World world = new() { SolveMode = SolveMode.Deterministic, SubstepCount = 2 };
    readonly List<Jitter2.Dynamics.RigidBody> bodies = [];
    readonly Random luck = new(1);

    public BareRoom(Melee melee)
    {
        foreach (var block in Scenery.FindComponents<BoxCollider>().Where(static c => !c.IsTrigger && c.GetComponentInParent<Engine.RigidBody>() is null))
        {
            var size = block.Size * block.Transform.WorldScale;
            Add(block.Transform, new BoxShape(size.X, size.Y, size.Z)).MotionType = MotionType.Static;
        }
        foreach (var fighter in melee.Fighters)
        {
            var body = Add(fighter.Root.Transform, new CapsuleShape(0.4f, 0.8f));
            body.Position += new JVector(0, 0.8f, 0);
            bodies.Add(body);
        }
    }

    Jitter2.Dynamics.RigidBody Add(Transform at, RigidBodyShape shape)
    {
        var body = world.CreateRigidBody();
        body.Position = JVector.UnsafeFrom(at.Position);
        body.AddShape(shape);
        return body;
    }

    public void Tick()
    {
        foreach (var body in bodies)
            body.Velocity = new(luck.NextSingle() * 2 * Push - Push, 0, luck.NextSingle() * 2 * Push - Push);
        world.Step(0.02f, multiThread: false);
    }
}
