using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Plates that shine while a figure stands on them.</summary>
sealed class TriggerScene : GalleryScene
{
    public override string Name => "Physics: triggers";
    public override float BestMoment => 3.1f;

    public override void Open()
    {
        RoomSketch.Lawn(20, 26);
        Footing.Make();
        for (int i = 0; i < 15; i++)
        {
            var plate = Body.Add(Shapes.Drum(0.9f, 0.08f, Color.Parse("#8a5a3c")), new((i % 3 - 1) * 2.4f, 0.04f, 5 - i / 3 * 2.4f));
            var zone = plate.SceneObject.AddComponent<SphereCollider>();
            (zone.Radius, zone.IsTrigger) = (0.9f, true);
            plate.SceneObject.AddComponent<Plate>();
        }
        string[] walkers = ["warrior", "witch", "frost-fox", "archer"];
        for (int i = 0; i < walkers.Length; i++)
        {
            var one = Stroller.Add(walkers[i], new(0, 0, -4 + i * 2), 2.2f).SceneObject;
            one.Layer = Layers.Number("Player");
            var capsule = one.AddComponent<CapsuleCollider>();
            (capsule.Radius, capsule.Height, capsule.Center) = (0.3f, 1.2f, new(0, 0.6f, 0));
            one.AddComponent<RigidBody>();
            one.AddComponent<Stroller>().Spots = [.. Enumerable.Range(0, 15).Select(n => new Vector3(((n * 7 + i) % 3 - 1) * 2.4f, 0, 5 - (n * 4 + i * 3) % 5 * 2.4f))];
        }
        Look(new(0, 0, 0.5f), 15);
    }

    sealed class Plate : Component
    {
        int guests;
        protected override void WhenTriggerEntered(Collider other) => guests++;
        protected override void WhenTriggerLeft(Collider other) => guests--;

        protected override void WhenUpdated()
        {
            ref var look = ref this.GetComponent<Body>()!.Look;
            look.GlowColor = new(2.2f, 1.7f, 0.5f);
            look.Glow += ((guests > 0 ? 1 : 0) - look.Glow) * MathF.Min(Clock.Delta * 8, 1);
        }
    }
}
