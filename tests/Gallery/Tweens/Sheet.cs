using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Opens pages with their name on a ribbon. Everything else stands in the middle of the window, on 1080 x 1920.</summary>
static class Sheet
{
    public static Page Open(string title)
    {
        var back = Page.Open(title);
        var ground = RectTransform.New("Ground", back.On);
        ground.Fill();
        var colours = ground.SceneObject.AddComponent<Image>();
        colours.Shades = (Color.Parse("#5F4682"), Color.Parse("#2E2C78"));
        var middle = RectTransform.New("Sheet", back.On);
        middle.SizeDelta = new(1080, 1920);
        var page = new Page(middle);
        page.Image("panel/ribbon", 200, 28, 680, 120);
        page.Text(title, 300, 33, 480, 90, "title");
        return page;
    }

    /// <summary>Adds a frame, and returns a page for what lies in it.</summary>
    public static Page Frame(this Page page, string panel, float x, float y, float width, float height) => new(page.Image(panel, x, y, width, height).Transform);
}
