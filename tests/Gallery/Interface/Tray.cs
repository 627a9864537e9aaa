using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Buttons with icons, in rows that begin at an upper edge.</summary>
sealed class Tray(Page page, float top, float size = 108)
{
    const float Width = 1080, Gap = 0.1f;

    readonly int columns = (int)(Width / (size * (1 + Gap)));
    int count;

    public Image Add(string name, Sprite? icon, Action click)
    {
        float step = size * (1 + Gap), left = (Width - columns * step + size * Gap) / 2;
        var image = page.Box(name, left + count % columns * step, top + count / columns * step, size, size).SceneObject.AddComponent<Image>();
        image.Sprite = icon;
        image.SceneObject.AddComponent<Button>().Clicked.Add(_ => click());
        count++;
        return image;
    }
}
