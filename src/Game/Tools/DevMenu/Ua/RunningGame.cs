using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Injection;

namespace Brakkel.Tools.DevMenu;

/// <summary>What the developer menu needs to know about the running game.</summary>
static class RunningGame
{
    public static DiContainer Services => ServicesHub.Instance.CurrentSceneDiContainer!;

    /// <summary>Whether a battle is running. If not, logs `reason` as an error.</summary>
    public static bool IsInBattle(string reason)
    {
        if (Services.Resolve<IStateChangeController>().State == EGameState.InGame)
            return true;
        Log.Error(reason);
        return false;
    }
}
