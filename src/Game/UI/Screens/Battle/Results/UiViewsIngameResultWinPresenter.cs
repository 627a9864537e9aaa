using Brakkel.Ads;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.Modes;

namespace Brakkel.UI;

public sealed class UiViewsIngameResultWinPresenter(
    IStateChangeController stateChangeController,
    UiSettings uiSettings,
    IconSettings iconSettings,
    IChestDataService chestDataService,
    PvPService pvpService,
    IPlayer player,
    IAdOffersService adOffersService,
    UiSchemeInGame uiSchemeInGame,
    AdAfterLevelRewardController adAfterLevelRewardController)
    : UiViewsIngameResultLootPresenter<UiViewsIngameResultWin>(uiSettings, iconSettings, chestDataService, pvpService, adAfterLevelRewardController)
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
        var events = ServicesHub.Instance.EventsService.PlayerEvents;
        events.TakeAward(receivedAwardDto);
        if (levelType == LevelType.Campaign && DataHub.Instance.TrialMissionDatas.FindMissionByLocationIndex(player.CompletedLevel, player.CompletedChapter) is { } mission)
            events.CompleteTrialMission(mission);
        stateChangeController.SetState(EGameState.InMenu);
    }
}
