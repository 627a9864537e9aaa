using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>The same room as machines of different strength draw it, two seconds each.</summary>
sealed class QualityScene : GalleryScene
{
    static readonly (string Name, Action Choose)[] levels =
    [
        ("everything", () => { }),
        ("twice as fine", () => (DrawingQuality.RenderScale, DrawingQuality.SmoothsEdges) = (2, false)),
        ("no cast shadows", () => (DrawingQuality.RenderScale, DrawingQuality.CastsShadows) = (1, false)),
        ("half as fine", () => DrawingQuality.RenderScale = 0.5f),
    ];

    public override string Name => "Drawing: quality";
    public override float BestMoment => 3;

    public override void Open()
    {
        Scenes.Find("Rooms: harbour").Open();
        var middle = Camera.Main!.View.Target;
        var word = new SceneObject("Level").AddComponent<WorldText>();
        (word.Height, word.Transform.Position) = (0.5f, middle + System.Numerics.Vector3.UnitZ * 8);
        word.SceneObject.AddComponent<Turns>().Word = word;
    }

    sealed class Turns : Component
    {
        public WorldText Word = null!;
        int shown = -1;

        protected override void WhenUpdated()
        {
            int turn = (int)(Clock.Time / 2) % levels.Length;
            if (turn == shown)
                return;
            shown = turn;
            Word.Text = levels[turn].Name;
            (DrawingQuality.CastsShadows, DrawingQuality.SmoothsEdges, DrawingQuality.RenderScale) = (true, true, 1);
            levels[turn].Choose();
        }
    }
}
