using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Injection;

namespace Brakkel.Tools.DevMenu;

/// What the tools must know of the game around them.
static class RunningGame
{
    public static DiContainer Services => ServicesHub.Instance.CurrentSceneDiContainer!;

    /// False, with this reason in the log, while no battle runs.
    public static bool IsInBattle(string reason)
    {
        if (Services.Resolve<IStateChangeController>().State == EGameState.InGame)
            return true;
        Log.Error(reason);
        return false;
    }
}
