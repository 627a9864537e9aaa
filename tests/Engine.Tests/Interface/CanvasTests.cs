using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class CanvasTests : InterfaceTest
{
    [Theory]
    [InlineData(540, 960, null, 0.5, 1080, 1920)]
    [InlineData(540, 1200, null, 0.5, 1080, 2400)]
    [InlineData(1920, 1080, null, 0.5625, 3413.33, 1920)]
    [InlineData(540, 1200, 0f, 0.5, 1080, 2400)]
    [InlineData(540, 1200, 1f, 0.625, 864, 1920)]
    [InlineData(2160, 960, 0.5f, 1, 2160, 960)]
    public void The_canvas_fits_the_window(int width, int height, float? match, double scale, double inUnitsX, double inUnitsY)
    {
        Application.ScreenSize = (width, height);
        Canvas.Match = match;
        GameLoop.Frame();
        Assert.Equal(scale, Canvas.ScaleFactor, 3);
        Assert.Equal(inUnitsX, Canvas.Rect.Size.X, 1);
        Assert.Equal(inUnitsY, Canvas.Rect.Size.Y, 1);
        Assert.Equal(new Vector3(width, height, 0) / 2, Canvas.Transform.Position);
    }

    [Fact]
    public void Layers_beat_orders_and_orders_beat_the_tree()
    {
        var back = Widget<Image>("back", 0, 0, 100, 100);
        var lifted = Widget<Canvas>("lifted", 0, 0, 100, 100);
        Widget<Image>("front", 0, 0, 100, 100);
        Widget<Image>("inner", 0, 0, 100, 100, lifted.Transform);
        Assert.Equal(["front", "inner", "lifted", "back"], NamesAt(50, 50));

        lifted.OverridesSorting = true;
        lifted.SortingOrder = 5;
        Assert.Equal(["inner", "lifted", "front", "back"], NamesAt(50, 50));

        var other = RectTransform.New("Other").SceneObject.AddComponent<Canvas>();
        Widget<Image>("under", 0, 0, 100, 100, other.Transform);
        other.SortingLayer = -1;
        other.SortingOrder = 1000;
        Assert.Equal("under", NamesAt(50, 50)[^1]);
        other.SortingLayer = 1;
        Assert.Equal("under", NamesAt(50, 50)[0]);

        other.SortingLayer = -1;
        other.SceneObject.AddComponent<ModalLayer>();
        Assert.Equal(["under"], NamesAt(50, 50));
        Assert.True(back.Exists());
    }

    [Fact]
    public void Groups_and_cutouts_decide_what_is_seen_and_felt()
    {
        var group = Box("group", 0, 0, 200, 200).SceneObject.AddComponent<CanvasGroup>();
        Widget<Image>("a", 0, 0, 100, 100, group.Transform).Color = Color.White with { A = 0.5f };
        group.Alpha = 0.5f;
        Assert.Equal(["a"], NamesAt(50, 50));
        var seen = Gather();
        Assert.Equal(64, seen.Vertices[0].Color.A);

        group.BlocksPointer = false;
        Assert.Empty(NamesAt(50, 50));
        var inner = Box("inner", 0, 0, 200, 200, group.Transform).SceneObject.AddComponent<CanvasGroup>();
        inner.IgnoresParents = true;
        Widget<Image>("b", 0, 0, 100, 100, inner.Transform);
        Assert.Equal(["b"], NamesAt(50, 50));

        inner.SceneObject.AddComponent<Cutout>();
        ((RectTransform)inner.Transform).SizeDelta = new(40, 200);
        Assert.Equal(["b"], NamesAt(30, 50));
        Assert.Empty(NamesAt(50, 50));
        Assert.Equal(new Rect(0, 1720, 40, 200), Gather().Batches[^1].Cut);
    }

    [Fact]
    public void A_canvas_in_the_world_is_where_the_camera_shows_it_and_lets_the_pointer_through()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        var standing = RectTransform.New("standing").SceneObject.AddComponent<Canvas>();
        standing.IsInWorld = true;
        standing.Rect.SizeDelta = new(2, 1);
        standing.Transform.Position = new(1, 2, 10);
        standing.Transform.LocalEulerAngles = new(0, 30, 10);
        standing.SceneObject.AddComponent<Image>();

        var seen = standing.ToWindow(standing.Transform.TransformPoint(new(0.9f, 0.4f, 0)));
        Assert.Empty(NamesAt(seen.X, seen.Y));
        var local = standing.Rect.FromWindow(seen)!.Value;
        Assert.Equal((0.9, 0.4), (Math.Round(local.X, 3), Math.Round(local.Y, 3)));
        Assert.Contains(Gather().Vertices, v => Vector2.Distance(v.Position, new(seen.X, 1920 - seen.Y)) < 40);

        camera.Transform.LocalEulerAngles = new(0, 180, 0);
        Assert.Empty(Gather().Vertices);
    }

    static InterfacePicture Gather()
    {
        var picture = new InterfacePicture();
        Canvases.Gather(picture);
        return picture;
    }
}
