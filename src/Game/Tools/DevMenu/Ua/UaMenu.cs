using Brakkel.Composition;
using Modules.DevMenu;
using Modules.Injection;

namespace Brakkel.Tools.DevMenu;

/// Brings the tools into the running game; players never see them.
public sealed class UaMenu(ServicesHub hub) : IInitializable
{
    public void Initialize()
    {
        if (DevContent.IsAllowed)
            ((UaService)hub.UaService).FillMenu();
    }
}
