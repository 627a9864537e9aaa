using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class PlaceTests : ScreenTest
{
    public class Plain : Component;

    /// <summary>Returns the place from the window's upper left corner, and the size, both in layout units.</summary>
    static (Vector2 At, Vector2 Size) PlaceOf(SceneObject thing)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        ((RectTransform)thing.Transform).GetWorldCorners(corners);
        float unit = Math.Min(Application.ScreenSize.Width / 1080f, Application.ScreenSize.Height / 1920f);
        return (new Vector2(corners[1].X, Application.ScreenSize.Height - corners[1].Y) / unit, new Vector2(corners[2].X - corners[0].X, corners[1].Y - corners[0].Y) / unit);
    }

    [Theory]
    [InlineData("", 1080, 1920, 100, 200, 300, 400)]
    [InlineData("", 2160, 1920, 640, 200, 300, 400)] // spare width: it stays in the middle
    [InlineData("pin=top-right", 2160, 1920, 1180, 200, 300, 400)]
    [InlineData("pin=left-right", 2160, 1920, 100, 200, 1380, 400)]
    [InlineData("pin=all", 1080, 2400, 100, 200, 300, 880)]
    [InlineData("pin=bottom", 1080, 2400, 100, 680, 300, 400)]
    [InlineData("pin=bottom", 540, 1200, 100, 680, 300, 400)] // the same window with half the pixels
    public void Lines_keep_to_the_edges_they_are_pinned_to(string pin, int windowWidth, int windowHeight, float x, float y, float width, float height)
    {
        var view = Open($"view Plain\n  group 100 200 300 400 id=Box {pin}", windowWidth, windowHeight);
        var (at, size) = PlaceOf(view.Transform.FindChild("Box")!.SceneObject);
        Assert.Equal((x, y, width, height), (at.X, at.Y, size.X, size.Y), (a, b) => Vector4.Distance(new(a.Item1, a.Item2, a.Item3, a.Item4), new(b.Item1, b.Item2, b.Item3, b.Item4)) < 0.1f);
    }

    [Fact]
    public void A_tinted_picture_is_as_transparent_as_its_line_says()
    {
        var view = Open("view Plain\n  image icon/dot 0 0 40 20 tint=leaf opacity=0.5");
        Assert.Equal(new Color(0, 1, 0, 0.5f), view.GetComponentInChildren<Image>()!.Color);
    }

    [Fact]
    public void What_hangs_between_the_edges_is_as_long_as_the_list_beside_it()
    {
        var view = Open("""
            view Plain
              scroll 0 0 500 900
                group 0 0 id=Track
                  bar bar-green 0 0 40 200 pin=top-bottom id=Bar
                  list 60 0 100 0 flow=down id=List
                    group 0 0 100 100
                    group 0 0 100 100 id=Second
            """);
        var track = view.GetComponentInChildren<ScrollList>()!.Content!.FindChild("Track")!;
        foreach (bool isLong in (bool[])[true, false, true])
        {
            track.FindChild("List")!.FindChild("Second")!.SceneObject.IsActive = isLong;
            GameLoop.Advance(0.1);
            Assert.Equal(isLong ? 200 : 100, PlaceOf(track.FindChild("Bar")!.SceneObject).Size.Y, 0.1f);
        }
    }

    [Fact]
    public void A_list_places_its_lines_and_hidden_ones_leave_no_gap()
    {
        var view = Open("""
            view Plain
              list 100 50 500 80 id=List space=10
                group 0 0 100 80 id=A
                group 0 0 100 80 id=B
                group 0 0 100 80 id=C
            """);
        GameLoop.Frame();
        var list = view.Transform.FindChild("List")!;
        Assert.Equal(320, PlaceOf(list.FindChild("C")!.SceneObject).At.X, 0.1f);
        list.FindChild("B")!.SceneObject.IsActive = false;
        GameLoop.Frame();
        Assert.Equal(210, PlaceOf(list.FindChild("C")!.SceneObject).At.X, 0.1f);
    }
}
