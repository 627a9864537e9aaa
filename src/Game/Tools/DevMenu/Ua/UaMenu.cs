using Brakkel.Composition;
using Modules.DevMenu;
using Modules.Injection;

namespace Brakkel.Tools.DevMenu;

/// <summary>Adds the developer menu to the running game. Players never see it.</summary>
public sealed class UaMenu(ServicesHub hub) : IInitializable
{
    public void Initialize()
    {
        if (DevContent.IsAllowed)
            ((UaService)hub.UaService).FillMenu();
    }
}
