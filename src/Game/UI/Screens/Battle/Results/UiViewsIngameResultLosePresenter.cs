using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.Modes;
using Brakkel.Platform;

namespace Brakkel.UI;

public sealed class UiViewsIngameResultLosePresenter(
    IStateChangeController stateChangeController,
    TutorialService tutorialService,
    ITimeScaleService timeScaleService,
    UiSchemeInGame uiSchemeInGame,
    IHeroesGroupService squad) : UiViewsIngameResultLootPresenter<UiViewsIngameResultLose>
{
    public override void Initialize()
    {
        base.Initialize();
        uiSchemeInGame.AddPresenter<UiViewsIngameResultLosePresenter>();
    }

    public new void Open(ReceivedAwardDto award) => base.Open(award);

    protected override void Leave()
    {
        if (tutorialService.IsGameplayTutorialActive())
            TryAgain();
        else
            stateChangeController.SetState(EGameState.InMenu);
    }

    /// <summary>Restores the squad and continues the battle, because the battles of the tutorial go on until they are won.</summary>
    void TryAgain()
    {
        squad.Restore(100);
        timeScaleService.SetTimeScale(TimeScaleAxis.Common, 1);
        timeScaleService.SetTimeScale(TimeScaleAxis.SelectCardWindow, 1);
        _signalBus.Fire(new SignalAllowedPlayerInput(true));
        uiSchemeInGame.ShowPresenter<UiViewsIngameMainPresenter>();
    }
}
