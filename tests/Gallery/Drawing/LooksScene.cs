using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// What can happen to a figure's paint: each column one kind, each swelling from 0 to 1 and back.
sealed class LooksScene : GalleryScene
{
    public override string Name => "Drawing: looks of a figure";
    public override float BestMoment => 1.2f;

    public override void Open()
    {
        Look(new(0, 0, 0.6f), 13);
        Body.Add(Shapes.Box(new(9, 1, 14), Color.Parse("#e2c88a")), new(0, -0.5f, 0), isStill: true);
        Func<float, FigureLook>[] looks =
        [
            s => new() { Flash = s }, s => new() { Freeze = s }, s => new() { Shield = s },
            s => new() { Desaturate = s }, s => new() { Dissolve = s }, s => new() { Glow = s, GlowColor = new(1, 0.4f, 0.2f) },
        ];
        for (int i = 0; i < looks.Length; i++)
        {
            var body = Body.Add(Shapes.Ball(0.8f, Color.Parse("#d93a3f"), 0.5f), new((i % 2 - 0.5f) * 3, 0.8f, (1 - i / 2) * 3));
            body.Footprint = 1.1f;
            body.SceneObject.AddComponent<Swell>().Looks = looks[i];
        }
    }

    sealed class Swell : Component
    {
        public Func<float, FigureLook> Looks = null!;
        Body body = null!;
        protected override void WhenStarted() => body = this.GetComponent<Body>()!;
        protected override void WhenUpdated() => body.Look = Looks(0.5f - 0.5f * MathF.Cos((float)Clock.Time * 2));
    }
}
