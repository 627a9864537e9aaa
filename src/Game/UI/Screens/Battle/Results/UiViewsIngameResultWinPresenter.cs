using Brakkel.Ads;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Meta;

namespace Brakkel.UI;

public sealed class UiViewsIngameResultWinPresenter(
    IStateChangeController stateChangeController,
    IPlayer player,
    IAdOffersService adOffersService,
    UiSchemeInGame uiSchemeInGame) : UiViewsIngameResultLootPresenter<UiViewsIngameResultWin>
{
    const string AdPlacement = "get_reward_win_loss_ad_chest";

    ReceivedAwardDto receivedAwardDto = null!;
    LevelType levelType;

    public override void Initialize()
    {
        base.Initialize();
        uiSchemeInGame.AddPresenter<UiViewsIngameResultWinPresenter>();
    }

    public void Open(ReceivedAwardDto award, LevelType levelType)
    {
        (receivedAwardDto, this.levelType) = (award, levelType);
        Open(award);
    }

    protected override void Leave() => adOffersService.ShowAdOfferPopupFlow(AdPlacement, GoOn);

    void GoOn()
    {
        events.PlayerEvents.TakeAward(receivedAwardDto);
        if (levelType == LevelType.Campaign && DataHub.Instance.TrialMissionDatas.FindMissionByLocationIndex(player.CompletedLevel, player.CompletedChapter) is { } mission)
            events.PlayerEvents.CompleteTrialMission(mission);
        stateChangeController.SetState(EGameState.InMenu);
    }
}
