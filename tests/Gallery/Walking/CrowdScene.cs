using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Forty figures cross a real room, around its blocks and each other.</summary>
sealed class CrowdScene : GalleryScene
{
    static readonly string[] figures = ["grunt", "slinger", "rattler", "skeleton-archer", "warrior", "witch", "archer", "frost-fox"];

    public override string Name => "Walking: a crowd in a room";
    public override float BestMoment => 4;

    public override void Open()
    {
        RoomSketch.Open("Chapter1/ThreeIslands", "Meadow");
        Footing.Make();
        var luck = new Random(11);
        for (int i = 0; i < 40; i++)
        {
            var one = Stroller.Add(figures[i % figures.Length], Spot(luck), 2.5f + luck.NextSingle(), 0.45f);
            one.SceneObject.AddComponent<Stroller>().Spots = [.. Enumerable.Range(0, 12).Select(_ => Spot(luck))];
        }
        Look(default, 20);
    }

    static Vector3 Spot(Random luck)
    {
        Walking.Nearest(new(luck.NextSingle() * 14 - 7, 0, luck.NextSingle() * 16 - 8), out var spot);
        return spot;
    }
}
