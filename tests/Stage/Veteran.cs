using Brakkel.Composition;

namespace Brakkel.Tests;

/// A player who has had his lessons, although his game is new: it opens on the map, not in the first battle.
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
