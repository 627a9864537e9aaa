using Brakkel.Engine;

namespace Brakkel.Tests;

public class WorldTextTests : GameTest
{
    [Fact]
    public void Words_in_the_world_keep_their_colours()
    {
        _ = new SceneObject("Camera").AddComponent<Camera>();
        var words = new SceneObject("Words").AddComponent<WorldText>();
        (words.Transform.Position, words.Text) = (new(0, 0, 10), "18");
        var picture = new Picture();
        GameLoop.Step(0.02);
        picture.Gather();
        Assert.Equal(PictureTone.Plain, Assert.Single(picture.Interface.Batches).Tone);
    }

    [Fact]
    public void Words_on_the_floor_lie_under_whoever_walks_there()
    {
        new SceneObject("Camera").AddComponent<Camera>().Transform.LookAt(new(0, -10, 10));
        var words = new SceneObject("Words").AddComponent<WorldText>();
        (words.Transform.Position, words.Text, words.OnFloor) = (new(0, -10, 10), "18", true);
        var picture = new Picture();
        GameLoop.Step(0.02);
        picture.Gather();
        Assert.Empty(picture.Interface.Batches);
        var corners = picture.World.Effects.Words.Corners.ToArray();
        Assert.NotEmpty(corners);
        Assert.All(corners, static corner => Assert.Equal(-10, corner.Position.Y, 3f));
    }
}
