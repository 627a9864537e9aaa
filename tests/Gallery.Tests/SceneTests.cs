using Brakkel.Engine;
using Brakkel.Gallery;

namespace Brakkel.Tests;

public class SceneTests : GameTest
{
    public static TheoryData<string> Names => [.. Scenes.All.Select(s => s.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_scene_runs_without_a_window_and_without_complaint(string name)
    {
        var scene = Scenes.Find(name);
        Scenes.Fill(scene);
        var picture = new Picture();
        for (double end = scene.BestMoment + 1; Clock.RealTime < end;)
        {
            GameLoop.Step(1.0 / 60);
            picture.Gather();
            GameLoop.Finish();
        }
        Assert.True(picture.World.Meshes.Count + picture.Interface.Batches.Count > 0, "There is nothing to see.");
    }
}
