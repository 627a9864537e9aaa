using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Desktop;

/// What the game shows until there are screens to open: some heroes on an island.
static class StartScene
{
    /// From the far shore to the near one. Letters are blocks, a dot is water.
    static readonly string[] island =
    [
        "..ggg..",
        ".gggtg.",
        "ggfppgg",
        "gggppgf",
        "gggppgg",
        ".ggppg.",
        "..gpg..",
    ];

    static readonly Dictionary<char, string> blocks = new()
    {
        ['g'] = "Floor1", ['p'] = "Path1", ['t'] = "Tree1", ['f'] = "Flowers1",
    };

    static readonly (string Figure, Vector3 At)[] heroes = [("warrior", new(0.1f, 0, -1.6f)), ("archer", new(-1.5f, 0, -0.5f)), ("witch", new(1.6f, 0, -0.4f))];

    public static IEnumerable<string> Figures => heroes.Select(h => h.Figure);

    public static void Fill()
    {
        var middle = new Vector3(0, -0.2f, 0);
        for (int z = 0; z < island.Length; z++)
            for (int x = 0; x < island[z].Length; x++)
                if (blocks.TryGetValue(island[z][x], out string? name))
                {
                    var at = new Vector3(x - island[z].Length / 2, 0, island.Length / 2 - z);
                    Stand(name.StartsWith("Path") ? name : "Floor1", at - Vector3.UnitY);
                    if (name is not ("Floor1" or "Path1"))
                        Stand(name, at);
                }
        Stand("Ocean", new(0, -0.55f, 0));
        foreach (var (figure, at) in heroes)
        {
            var hero = new SceneObject(figure);
            hero.Transform.SetPositionAndRotation(at, Angles.ToRotation(0, 180 + at.X * 8, 0));
            hero.AddComponent<FigureRenderer>().Figure = figure;
            hero.AddComponent<Animator>();
        }

        const float distance = 75;
        var camera = new SceneObject("Camera") { Tag = "MainCamera" }.AddComponent<Camera>();
        camera.Transform.LocalEulerAngles = new(38, 0, 0);
        camera.Transform.Position = middle - camera.Transform.Forward * distance;
        (camera.FieldOfView, camera.Near, camera.Far) = (10, distance - 30, distance + 40);
    }

    static void Stand(string block, Vector3 at)
    {
        var thing = new SceneObject(block);
        thing.Transform.Position = at;
        var renderer = thing.AddComponent<BlockRenderer>();
        (renderer.Theme, renderer.Block) = ("Meadow", block);
    }
}
