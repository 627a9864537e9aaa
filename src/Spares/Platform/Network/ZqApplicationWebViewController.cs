using Brakkel.Engine;

namespace Modules.Platform;

public sealed class ZqApplicationWebViewController : Component
{
    /// <summary>Opens a link in the player's browser. The title is ignored, because the browser shows its own.</summary>
    public static void ShowUrlInApplication(string link, string title) => Application.OpenUrl(link);
}
