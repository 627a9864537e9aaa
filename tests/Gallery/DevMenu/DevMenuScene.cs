using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.Tools.DevMenu;
using Modules.DevMenu;
using Modules.Injection;

namespace Brakkel.Gallery;

/// <summary>The testers' menu with the game's own entries, over a room without a running game. F1 or four fingers open it.</summary>
sealed class DevMenuScene : GalleryScene
{
    public override string Name => "Tools: developer menu";

    public override void Open()
    {
        Scenes.Find("Rooms: meadow").Open();
        var hub = new ServicesHub();
        hub.Init(hub, new Player());
        var services = new DiContainer();
        services.Single<StateChangeController>();
        services.Single<BrakkelAbTestModel>();
        Signals.DeclareProjectSignals(services.Signals);
        hub.SetupCurrentSceneDiContainer(services);
        ((UaService)hub.UaService).FillMenu();
        DevContent.Instance.SetActive(true);
    }
}
