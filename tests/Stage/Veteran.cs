using Brakkel.Composition;

namespace Brakkel.Tests;

/// <summary>A player with a new game who has already finished the tutorial, so that the game opens on the map and not in the first battle.</summary>
public static class Veteran
{
    const int AfterLessons = 9999;

    public static void StartGame()
    {
        GameStart.Run();
        ServicesHub.Instance.CurrentSceneDiContainer!.Signals.Subscribe<SignalDataLoaded>(static signal =>
        {
            if (signal.loadedData.IsDefaultData)
                (ServicesHub.Instance.Player.DataVo.CurrentTutorialStep, ServicesHub.Instance.Player.DataVo.CurrentLevel) = (AfterLessons, 1);
        });
    }
}
