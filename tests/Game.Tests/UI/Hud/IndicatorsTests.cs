using System.Numerics;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests;

public class IndicatorsTests : HubTest
{
    /// <summary>The camera looks ahead from the middle of the world.</summary>
    [Theory]
    [InlineData(0, 0, 10, true)]
    [InlineData(0, 0, -10, false)]
    [InlineData(50, 0, 10, false)]
    public void What_is_behind_the_camera_is_not_on_screen(float x, float y, float z, bool seen)
    {
        var target = new SceneObject("Target").Transform;
        target.Position = new(x, y, z);
        Assert.Equal(seen, Hub.IndicatorService.IsTargetOnScreen(target, out _));
    }

    /// <summary>Positions are in units of a canvas of 1080 by 1920. The arrow is 128 units wide.</summary>
    [Theory]
    [InlineData(50, 0, 1016, 960, -90)]
    [InlineData(-50, 0, 64, 960, 90)]
    [InlineData(0, 50, 540, 1856, 0)]
    [InlineData(0, -50, 540, 64, 180)]
    public void An_arrow_at_the_edge_points_to_what_is_beyond(float x, float y, float atX, float atY, float angle)
    {
        var canvas = RectTransform.New("Canvas").SceneObject.AddComponent<Canvas>();
        Scenery.Instantiate(Screens.Find(nameof(IndicatorsController))!, canvas.Transform);
        var target = new SceneObject("Target").Transform;
        target.Position = new(x, y, 10);
        Hub.IndicatorService.AddTarget(target);
        Hub.IndicatorService.AddTarget(target);
        GameLoop.Frame();

        var arrow = Assert.Single(Scenery.FindComponents<Indicator>());
        var place = (RectTransform)arrow.Transform;
        Assert.Equal(new Vector2(atX, atY), new(MathF.Round(place.AnchoredPosition.X), MathF.Round(place.AnchoredPosition.Y)));
        Assert.Equal((angle + 360) % 360, place.LocalEulerAngles.Z, 0.01f);

        Hub.IndicatorService.RemoveTarget(target);
        GameLoop.Frame();
        Assert.Empty(Scenery.FindComponents<Indicator>());
    }
}
