using Brakkel.Composition;
using Brakkel.Platform;

namespace Brakkel.Tools.DevMenu;

/// Brings the tools into the running game; players of a released one never see them.
public sealed class UaMenu(ServicesHub hub) : IInitializable
{
    public void Initialize()
    {
        if (BuildInfo.IsDebugBuild)
            ((UaService)hub.UaService).FillMenu();
    }
}
