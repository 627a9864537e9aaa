using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tests;

/// <summary>The loading screen of the whole game, which is shown after each start.</summary>
public static class Loading
{
    /// <summary>
    /// Runs frames until the game has loaded. No time passes in them: their number depends on how busy the machine is,
    /// and a battle with the same seed would run differently each time.
    /// </summary>
    public static void Finish()
    {
        var states = GameStart.ProjectContainer.Resolve<IStateChangeController>();
        while (states.State == EGameState.LoadingCore)
            GameLoop.Frame(0);
    }
}
