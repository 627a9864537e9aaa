using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Modules.Injection;

namespace Brakkel.Tests;

/// <summary>The base class of tests that play the whole game without a window. The game opens on the map.</summary>
public abstract class WholeGameTest : GameTest
{
    protected WholeGameTest()
    {
        Application.ScreenSize = (1080, 1920);
        Veteran.StartGame();
        Loading.Finish();
        GameLoop.Advance(1);
    }

    protected static IStateChangeController States => GameStart.ProjectContainer.Resolve<IStateChangeController>();
    protected static DiContainer Scene => ServicesHub.Instance.CurrentSceneDiContainer!;
    protected static IPlayer Player => ServicesHub.Instance.Player;
}
