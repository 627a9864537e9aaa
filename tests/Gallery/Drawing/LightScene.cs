using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

sealed class LightScene : GalleryScene
{
    public override string Name => "Drawing: light and shadow";

    public override void Open()
    {
        Body.Add(Shapes.Box(new(9, 1, 14), Color.Parse("#86c552")), new(0, -0.5f, 0), isStill: true);
        Body.Add(Shapes.Box(new(1, 2, 1), Color.Parse("#a9693f")), new(-2, 1, 2), isStill: true);
        Body.Add(Shapes.Box(new(2, 1, 1), Color.Parse("#cfcad0")), new(2, 0.5f, 4), isStill: true);
        Body.Add(Shapes.Ball(0.7f, Color.Parse("#d93a3f"), 0.6f), new(0, 0.7f, 0)).SceneObject.AddComponent<Bounce>();
        Body.Add(Shapes.Ball(0.5f, Color.Parse("#3469d8"), 0.6f), new(2, 0.5f, -2)).SceneObject.AddComponent<Bounce>();
    }

    sealed class Bounce : Component
    {
        float rest;
        protected override void WhenStarted() => rest = Transform.Position.Y;
        protected override void WhenUpdated() =>
            Transform.Position = Transform.Position with { Y = rest + 1.5f * MathF.Abs(MathF.Sin((float)Clock.Time * 3 + rest)) };
    }
}
