using Brakkel.Engine;
using Brakkel.Tests;
using R3;

namespace Brakkel.Gallery;

/// <summary>The whole game, from the loading screen over the map into battle after battle.</summary>
sealed class PlayedByItselfScene : GalleryScene
{
    public override string Name => "Game: played by itself";
    public override float BestMoment => 20;

    public override void Open() => Streams.EveryFrame.Take(1).Subscribe(static _ =>
    {
        PlainPlayer.StartGame();
        PlainPlayer.Join();
    });
}
