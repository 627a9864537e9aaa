using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Three cameras take turns. A ball follows the mouse over the ground, and small ones mark four fixed points of the picture.</summary>
sealed class CameraScene : GalleryScene
{
    public override string Name => "Drawing: camera";

    public override void Open()
    {
        RoomSketch.Open("Chapter1/Stronghold", "Meadow");
        var enter = Scenery.Find("Enter")!.Transform.Position;
        var middle = enter + new Vector3(0, 0, 5);
        Camera near = Look(middle, 16), flat = Look(middle, 20), low = Look(middle);
        (flat.IsOrthographic, flat.OrthographicSize) = (true, 9);
        low.Transform.SetPositionAndRotation(enter + new Vector3(0, 4, -7), Angles.ToRotation(16, 0, 0));
        (low.FieldOfView, low.Near, low.Far) = (60, 0.5f, 120);
        new SceneObject("Director").AddComponent<Director>().Cameras = [near, flat, low];
    }

    sealed class Director : Component
    {
        const float Turn = 3;
        public Camera[] Cameras = [];
        readonly Transform[] marks = new Transform[5];

        protected override void WhenStarted()
        {
            for (int i = 0; i < marks.Length; i++)
                marks[i] = Body.Add(Shapes.Ball(i == 0 ? 0.5f : 0.3f, Color.Parse("#d93a3f"), 0.6f), default).Transform;
        }

        protected override void WhenUpdated()
        {
            int turn = (int)(Clock.Time / Turn) % Cameras.Length;
            for (int i = 0; i < Cameras.Length; i++)
                Cameras[i].SceneObject.IsActive = i == turn;
            var camera = Cameras[turn];
            marks[0].Position = OnGround(camera.ScreenToRay(Input.PointerPosition));
            for (int i = 0; i < 4; i++)
                marks[i + 1].Position = OnGround(camera.ViewportToRay(new(0.1f + (i & 1) * 0.8f, 0.1f + (i >> 1) * 0.5f)));
        }

        static Vector3 OnGround((Vector3 Origin, Vector3 Way) ray) => ray.Way.Y < 0 ? ray.Origin - ray.Way * (ray.Origin.Y / ray.Way.Y) : default;
    }
}
