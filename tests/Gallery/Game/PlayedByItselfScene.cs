using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;
using R3;

namespace Brakkel.Gallery;

/// The whole game, from the loading screen over the map into battle after battle.
sealed class PlayedByItselfScene : GalleryScene
{
    public override string Name => "Game: played by itself";
    public override float BestMoment => 20;

    public override void Open() => Streams.EveryFrame.Take(1).Subscribe(static _ =>
    {
        string folder = Directory.CreateTempSubdirectory("brakkel").FullName;
        Folders.Use(folder);
        StaticState.Register(() =>
        {
            Folders.Use(null);
            Directory.Delete(folder, recursive: true);
        });
        GameContent.Register();
        GameStart.Run();
        PlainPlayer.Join();
    });
}
