using Brakkel.Engine;

namespace Modules.Platform;

public sealed class ZqApplicationWebViewController : Component
{
    /// In the player's browser, which writes its own title.
    public static void ShowUrlInApplication(string link, string title) => Application.OpenUrl(link);
}
