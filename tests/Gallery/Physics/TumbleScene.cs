using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Crates and balls pour onto the lawn; a kinematic beam sweeps them about.</summary>
sealed class TumbleScene : GalleryScene
{
    static readonly string[] colors = ["#d93a3f", "#f2b632", "#3469d8", "#4fae4a", "#a9693f", "#cfcad0"];

    public override string Name => "Physics: things fall";
    public override float BestMoment => 4;

    public override void Open()
    {
        RoomSketch.Lawn(20, 26);
        Footing.Make();
        var beam = Body.Add(Shapes.Box(new(6, 0.6f, 0.6f), Color.Parse("#7a4a2c")), new(0, 0.35f, 0)).SceneObject;
        beam.AddComponent<BoxCollider>().Size = new(6, 0.6f, 0.6f);
        beam.AddComponent<RigidBody>().IsKinematic = true;
        beam.AddComponent<Turn>();
        new SceneObject("Rain").AddComponent<Rain>();
        Look(new(0, 0, 0.5f), 15);
    }

    sealed class Turn : Component
    {
        protected override void WhenStepped() =>
            this.GetComponent<RigidBody>()!.MoveRotation(Angles.ToRotation(0, (float)Clock.Time * 50, 0));
    }

    sealed class Rain : Component
    {
        readonly Random luck = new(4);

        protected override void WhenStarted() => this.StartRoutine(Pour());

        IEnumerable<Wait?> Pour()
        {
            for (int i = 0; i < 70; i++)
            {
                Drop(i);
                yield return Wait.Seconds(0.05f);
            }
        }

        void Drop(int number)
        {
            var color = Color.Parse(colors[number % colors.Length]);
            float size = 0.5f + luck.NextSingle() * 0.5f;
            bool isBall = number % 3 == 0;
            var at = new Vector3(luck.NextSingle() * 5 - 2.5f, 6 + luck.NextSingle() * 2, luck.NextSingle() * 6 - 3);
            var thing = Body.Add(isBall ? Shapes.Ball(size / 2, color, 0.5f) : Shapes.Box(new(size), color), at).SceneObject;
            thing.Transform.EulerAngles = new(luck.Next(360), luck.Next(360), 0);
            if (isBall)
                thing.AddComponent<SphereCollider>().Radius = size / 2;
            else
                thing.AddComponent<BoxCollider>().Size = new(size);
            thing.AddComponent<RigidBody>().Mass = size * size * size * 4;
        }
    }
}
