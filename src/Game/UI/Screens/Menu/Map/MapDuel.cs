using Brakkel.Modes;
using R3;

namespace Brakkel.UI;

/// <summary>The button on the map that opens the duel window, with the time until the duel or the period for duels ends.</summary>
sealed class MapDuel : IDisposable
{
    readonly CompositeDisposable disposables = [];
    readonly UiViewsMainMenuLocations view;
    readonly PvPService pvpService;

    public MapDuel(UiViewsMainMenuLocations view, PvPService pvpService, IDuelWindow duel)
    {
        (this.view, this.pvpService) = (view, pvpService);
        view.UiViewPvPBattleButton.OpenPvPButton.Clicked.Subscribe(_ => duel.Show()).AddTo(disposables);
        pvpService.OnGameModeStateChanged.Subscribe(_ => Refresh()).AddTo(disposables);
    }

    public void Refresh()
    {
        view.UiViewPvPBattleButton.Show(pvpService.IsPvPGameModeActive || pvpService.ShouldShowDuelResults);
        view.UiViewPvPBattleButton.SetExpirePvPTime(pvpService.MostRecentDeadlineString);
    }

    public void Dispose() => disposables.Dispose();
}
