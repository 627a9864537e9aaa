using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Foam, shallows, waves and the shade of planks; the camera drifts from shore to shore.</summary>
sealed class WaterScene : GalleryScene
{
    public override string Name => "Drawing: water";

    public override void Open()
    {
        RoomSketch.Open("Chapter1/ThreeIslands", "Meadow");
        Look(Scenery.Find("Enter")!.Transform.Position + new Vector3(4, 0, 2), 12).SceneObject.AddComponent<Drift>();
    }

    sealed class Drift : Component
    {
        Vector3 home;
        protected override void WhenStarted() => home = Transform.Position;
        protected override void WhenLateUpdated() => Transform.Position = home + new Vector3(0, 0, 5 - 5 * MathF.Cos((float)Clock.Time * 0.3f));
    }
}
