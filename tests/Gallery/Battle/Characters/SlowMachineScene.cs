using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>A fight as a slow machine draws it: characters stand on round shadows instead of casting real ones.</summary>
sealed class SlowMachineScene : GalleryScene
{
    public override string Name => "Characters: on a slow machine";
    public override float BestMoment => 3;

    public override void Open()
    {
        Luck.Seed(5);
        LevelStage.Open();
        ServicesHub.Instance.Player.DataVo.Quality = 0;
        DrawingQuality.CastsShadows = false;
        LevelStage.Start(0, 5);
        LevelStage.Call("Archer", "Warrior", "Hammer");
        new SceneObject("Crowd").AddComponent<Crowd>();
    }
}
