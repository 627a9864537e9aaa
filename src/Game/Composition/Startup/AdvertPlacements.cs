using Brakkel.Ads;
using Brakkel.Meta;
using Modules.General.Abstraction;

namespace Brakkel.Composition;

/// <summary>The occasions on which the game can show adverts, and the conditions for each. The conditions are checked anew every time.</summary>
public sealed class AdvertPlacements
{
    const string DefaultPlacement = AdPlacementType.DefaultPlacement;
    const int EveryRoom = -1;

    readonly AdvertisingAbTestData settings;
    readonly IPlayer player;

    public List<AdPlacementModel> Models { get; } = [];
    public List<AdAvailabilityParameter> Conditions { get; } = [];

    public AdvertPlacements(AdvertisingAbTestData settings, IPlayer player)
    {
        (this.settings, this.player) = (settings, player);
        Interstitial("chest_open_interstitial", () => settings.isNeedShowInterstitialAfterChestOpen);
        Interstitial("battle_start_interstitial", () => settings.isNeedShowBattleStartIntersitital);
        Interstitial("result_interstitial", () => settings.isNeedShowInterstitialAfterLevelResult && HasReached(settings.minLevelForResultInterstitial));
        Interstitial("quest_open_interstitial", () => settings.isNeedShowInterstitialAfterQuestOpen && HasReached(settings.minLevelForQuestOpenInterstitial));
        Interstitial("battle_pass_free_reward_claim_interstitial", () => settings.isNeedShowInterstitialOnBattlePassFreeRewardClaim);
        Interstitial("battle_pass_premium_reward_claim_interstitial", () => settings.isNeedShowInterstitialOnBattlePassPremiumRewardClaim);
        Interstitial("between_rooms_interstitial", IsBetweenRightRooms);
        Interstitial("farm_mission_interstitial", () => settings.isNeedShowInterstitialOnFarmMission);
        Interstitial("page_select_interstitial", () => settings.isNeedShowInterstitialOnPageSelect);
        Interstitial("card_upgrade_closed_interstitial", () => settings.isNeedShowInterstitialOnCardUpgrade);
        Interstitial("pvp_start_battle_interstitial", () => settings.isNeedShowInterstitialOnPVPStartBattle);
        Interstitial("quest_claim_interstitial", () => settings.isNeedShowInterstitialOnQuestClaim);
        Interstitial("magic_card_open_interstitial", () => settings.isNeedShowInterstitialOnMagicCardOpen);
        Rewarded("debug_reward_video");
        Rewarded("skip_chest_time_reward_video");
        Rewarded("get_tickets_reward_video");
        Rewarded("revive_reward_video");
        Rewarded("get_reward_gems_ad_offer");
        Rewarded("get_reward_win_loss_ad_chest");
        Rewarded("get_reward_bonus_chest_video");
        Rewarded("reward_lottery_video");
        Rewarded("daily_deals_reward");
        Interstitial("interstitial_video_after_close_gameplay", static () => true);
    }

    void Interstitial(string name, Func<bool> mayCome) => Add(AdModule.Interstitial, name, mayCome);
    void Rewarded(string name) => Add(AdModule.RewardedVideo, name, static () => true);

    void Add(AdModule module, string name, Func<bool> mayCome)
    {
        Models.Add(new(module, name, DefaultPlacement, [name], null));
        Conditions.Add(new(module, name, _ => mayCome()));
    }

    /// <summary>Whether the player has reached a level, counted through all chapters. The tutorial is level 0.</summary>
    bool HasReached(int level) => player.AbsoluteLevel() >= level;

    bool IsBetweenRightRooms() =>
        settings.isNeedShowInterstitialBetweenRooms
        && HasReached(settings.minLevelForInterstitialBetweenRooms)
        && ServicesHub.Instance.LevelService.CurrentLevelData is { RoomIndex: var room }
        && settings.roomsCountForInterstitial switch { 0 => room == 0, EveryRoom => true, var count => room % count == 0 };
}
