using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Figures that attack while they walk. The events of their clips appear as words when they happen.</summary>
sealed class StrikeScene : GalleryScene
{
    static readonly string[] figures = ["archer", "warrior", "viking", "witch", "grunt", "bomber", "brute", "bull", "snuffer"];

    public override string Name => "Animation: walk and strike";
    public override float BestMoment => 2.5f;

    public override void Open()
    {
        RoomSketch.Lawn(14, 20);
        for (int i = 0; i < figures.Length; i++)
        {
            var figure = new SceneObject(figures[i]).AddComponent<FigureRenderer>();
            figure.Figure = figures[i];
            figure.SceneObject.AddComponent<Animator>();
            figure.SceneObject.AddComponent<EventWords>();
            figure.SceneObject.AddComponent<Drill>().Center = new((i % 3 - 1) * 2.75f, 0, (1 - i / 3) * 4.2f);
        }
        Look(new(0, 0.8f, 0), 16);
    }
}
