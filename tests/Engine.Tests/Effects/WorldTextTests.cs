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

        // The window gathers a frame twice when it has waited for pictures.
        int corners = picture.Interface.Vertices.Count;
        picture.Gather();
        Assert.Equal(corners, picture.Interface.Vertices.Count);
    }
}
