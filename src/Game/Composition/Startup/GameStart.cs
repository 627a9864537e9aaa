using Brakkel.Core;
using Brakkel.Engine;
using Modules.Injection;
using Modules.Platform;
using R3;

namespace Brakkel.Composition;

/// Brings the game up: the loading screen, then what outlives every scene, then the main scene with all its services.
/// The first state, loading, does the rest over many frames.
public static class GameStart
{
    static DiContainer? projectContainer;

    public static DiContainer ProjectContainer => projectContainer ?? throw new InvalidOperationException("The game has not been started.");

    /// The first picture, which the window draws before the work begins.
    public static void ShowLoading(Action? draw = null)
    {
        Scenery.Open(MainScene.Name, MainScene.ShowLoading);
        draw?.Invoke();
    }

    public static void Run(Action? draw = null)
    {
        StaticState.Register(End);
        ShowLoading(draw);
        InitializationProfiling.Log("AfterAssembliesLoaded");
        ThreadDispatcher.Initialize();
        GUIDMapper.Parse();
        DataHub.Instance.LoadAll();
        InitializationProfiling.Log("BeforeSceneLoad");

        var project = projectContainer = new();
        project.Install(new ProjectAssetsInstaller());
        project.Install(new ProjectContextInstaller());
        project.Install(new PopupUiInstaller(MainScene.AddPopupCanvas()));
        project.Start();
        Streams.EveryFrame.Subscribe(_ => project.Signals.Tick());

        MainScene.Fill(project);
        Application.Quitting += Quit;
    }

    /// The scene's services end before those that they use.
    static void Quit()
    {
        Scenery.Open("", static () => { });
        End();
    }

    static void End()
    {
        projectContainer?.Dispose();
        projectContainer = null;
    }
}
