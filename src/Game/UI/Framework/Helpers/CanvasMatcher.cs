using Brakkel.Engine;

namespace Brakkel.UI;

/// Fits a canvas for upright screens into a window of any shape, so that nothing is cut off: a window that is less
/// slender than the screens keeps their height, a slenderer one their width.
public sealed class CanvasMatcher : Component
{
    /// Height for each unit of width.
    [Bound(Optional = true)] float MIN_SCREEN_FACTOR_MATCH = 1.777f;
    Canvas? canvas;

    protected override void WhenStarted()
    {
        canvas = this.GetComponent<Canvas>();
        if (canvas.Exists())
            Match();
        else
            Log.Error($"CanvasMatcher: there is no canvas on {SceneObject.Name}");
    }

    /// A window can change its shape at any time.
    protected override void WhenUpdated() => Match();

    void Match()
    {
        if (canvas.Exists())
            canvas.Match = MIN_SCREEN_FACTOR_MATCH > (float)Application.ScreenSize.Height / Application.ScreenSize.Width ? 1 : 0;
    }
}
