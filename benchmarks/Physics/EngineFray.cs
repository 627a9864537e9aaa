using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Benchmarks;

/// <summary>
/// The bodies of <see cref="Fray"/> as the game would have them: scene objects that listen to every collision, with trigger zones on the ground.
/// </summary>
sealed class EngineFray : IFray
{
    readonly List<RigidBody> bodies = [];

    public EngineFray()
    {
        foreach (var (at, size) in Fray.Blocks())
            Put("block", at, "MapObject").AddComponent<BoxCollider>().Size = size;
        for (int i = 0; i < 8; i++)
        {
            var zone = Put("zone", new(4 + i % 4 * 5, 0, 6 + i / 4 * 10), "Default");
            var collider = zone.AddComponent<SphereCollider>();
            (collider.IsTrigger, collider.Radius) = (true, 2);
            zone.AddComponent<Ear>();
        }
        for (int i = 0; i < Fray.Count; i++)
        {
            var one = Put("character", Fray.Place(i), "Enemy");
            var capsule = one.AddComponent<CapsuleCollider>();
            (capsule.Radius, capsule.Height) = (Fray.Radius, Fray.Height);
            bodies.Add(one.AddComponent<RigidBody>());
            one.AddComponent<Ear>();
        }
    }

    static SceneObject Put(string name, Vector3 at, string layer)
    {
        var made = new SceneObject(name) { Layer = Layers.Number(layer) };
        made.Transform.Position = at;
        return made;
    }

    public void Tick() => GameLoop.Frame(Fray.Step);

    public void Kick(Random luck)
    {
        foreach (var body in bodies)
            body.AddForce(Fray.Throw(luck), ForceKind.VelocityChange);
    }

    sealed class Ear : Component
    {
        int bumps, guests;
        protected override void WhenCollisionEntered(Collision collision) => bumps++;
        protected override void WhenTriggerEntered(Collider other) => guests++;
        protected override void WhenTriggerLeft(Collider other) => guests--;
        public override string ToString() => $"{bumps} bumps, {guests} guests";
    }
}
