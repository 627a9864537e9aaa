using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>All changes that a figure's colours can show, each growing from 0 to 1 and back.</summary>
sealed class LooksScene : GalleryScene
{
    static readonly (string Name, string Figure, Func<float, FigureLook> At)[] looks =
    [
        ("flash", "warrior", s => new() { Flash = s }),
        ("freeze", "viking", s => new() { Freeze = s }),
        ("shield", "archer", s => new() { Shield = s }),
        ("desaturate", "witch", s => new() { Desaturate = s }),
        ("dissolve", "treant", s => new() { Dissolve = s, Edges = 0.1f }),
        ("glow", "grunt", s => new() { Glow = s, GlowColor = new(1, 0.35f, 0.15f) }),
    ];

    public override string Name => "Drawing: looks of a figure";
    public override float BestMoment => 0.95f;

    public override void Open()
    {
        RoomSketch.Lawn(10, 14);
        Look(new(0, 0.4f, 0), 9);
        for (int i = 0; i < looks.Length; i++)
        {
            var at = new Vector3(i % 2 * 2.4f - 1.2f, 0, (1 - i / 2) * 3.2f);
            var figure = LineUp.Stand(looks[i].Figure, at, 170);
            figure.SceneObject.AddComponent<Swell>().At = looks[i].At;
            var word = new SceneObject(looks[i].Name).AddComponent<WorldText>();
            (word.Text, word.Height, word.Transform.Position) = (looks[i].Name, 0.16f, at - new Vector3(0, 0, 0.7f));
        }
    }

    sealed class Swell : Component
    {
        public Func<float, FigureLook> At = null!;
        FigureRenderer figure = null!;
        protected override void WhenStarted() => figure = this.GetComponent<FigureRenderer>()!;

        protected override void WhenUpdated()
        {
            figure.Look = At(0.5f - 0.5f * MathF.Cos((float)Clock.Time * 2));
            figure.CastsShadow = figure.Look.Dissolve == 0;
        }
    }
}
