using Brakkel.Battle.Combat;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Modes;
using Modules.Injection;
using R3;

namespace Brakkel.UI;

/// <summary>The base of the victory and defeat screens: shows the rewards of the level and, during a duel, its score.</summary>
public abstract class UiViewsIngameResultLootPresenter<TView> : UiViewsIngameResultPresenter<TView> where TView : UiViewsIngameResult
{
    const float StarDelay = 0.25f, NextStar = 0.18f, StarTime = 0.3f;

    [Inject] IconSettings iconSettings = null!;
    [Inject] IChestDataService chestDataService = null!;
    [Inject] PvPService pvpService = null!;
    [Inject] AdAfterLevelRewardController adAfterLevelRewardController = null!;
    [Inject] ILevelService levelService = null!;
    bool shouldShowPvPAvatarWin;

    public override void Initialize()
    {
        base.Initialize();
        View.ButtonClose.Clicked.Subscribe(_ => Close()).AddTo(Disposables);
        events.LevelEvents.LevelStarted.Subscribe(_ => shouldShowPvPAvatarWin =
            pvpService.IsDuelActive && levelService.CurrentLevelData?.LevelType == LevelType.Campaign).AddTo(Disposables);
    }

    protected void Open(ReceivedAwardDto award)
    {
        Show();
        View.Crown.IsActive = !shouldShowPvPAvatarWin;
        View.PvPAvatarWin.Hide();
        if (shouldShowPvPAvatarWin)
            Tweens.After(View.PvPAvatarWin.ShowDelay, ShowDuel).TiedTo(View);
        else
            RaiseStars();
        ShowRewards(award, View.CollectionRewardSlotItems, View.CollectionRewardSlotCardItems);
        adAfterLevelRewardController.TryShowAdBeforeLevelRewards(View.AdBeforLevelRewardCollection, View.AdBeforLevelRewardsContainer);
        View.Loot.IsActive = View.CollectionRewardSlotItems.Count + View.CollectionRewardSlotCardItems.Count + View.AdBeforLevelRewardCollection.Count > 0;
    }

    void RaiseStars()
    {
        float delay = StarDelay;
        foreach (var star in View.Crown.Transform.Children)
        {
            Tweens.Kill(star);
            star.LocalScale = new(0.001f);
            star.ScaleTo(1, StarTime).Eased(Ease.OutBack).Delayed(delay).InRealTime().Unstoppable();
            delay += NextStar;
        }
    }

    void ShowDuel()
    {
        var panel = View.PvPAvatarWin;
        panel.Show(true);
        panel.SetPlayerWinState(pvpService.PlayerKillCount >= pvpService.BotKillCount);
        panel.SetPlayerName(pvpService.PlayerNickname);
        panel.SetBotName(pvpService.BotNickname);
        panel.SetPlayerAvatar(pvpService.PlayerAvatar);
        panel.SetBotAvatar(pvpService.BotAvatar);
        panel.AnimateKillCount(playerOrBot: true, pvpService.PlayerKillCountOnLevelStart, pvpService.PlayerKillCount);
        panel.AnimateKillCount(playerOrBot: false, pvpService.BotKillCountOnLevelStart, pvpService.BotKillCount);
        panel.UpdateScoreSliders(pvpService.PlayerKillCountOnLevelStart, pvpService.BotKillCountOnLevelStart, immediate: true);
        panel.UpdateScoreSliders(pvpService.PlayerKillCount, pvpService.BotKillCount, immediate: false);
    }

    /// <summary>Lists the rewards. Chests of the same kind share a slot, and cards have a row of their own.</summary>
    void ShowRewards(ReceivedAwardDto award, CollectionRewardSlotItems slots, CollectionRewardSlotCardItems cards)
    {
        slots.Clear();
        cards.Clear();
        foreach (var currency in award.RewardsCurrency)
            AddCurrencyReward(slots.AddItem(), currency);
        foreach (var chests in award.RewardsChests.GroupBy(static c => c.Id))
            if (chestDataService.GetChestInfo(chests.Key) is { } chest)
                AddChestReward(slots.AddItem(), chest, chests.Count());
        foreach (var squad in award.RewardsSquads)
            if (DataHub.Instance.Squads.GetCardById(squad.squadType) is { } card)
                AddSquadsReward(cards.AddItem(), card, squad.Count);
        foreach (var entry in award.RewardsSpells)
            if (DataHub.Instance.Spell.GetSpellById(entry.spellType) is { } spell)
                AddSpellReward(cards.AddItem(), spell, entry.Count);
    }

    void AddCurrencyReward(UiViewRewardSlotItem slot, CurrencyVo currency) => slot.Show(slot.ImageIconCurrency, iconSettings.GetCurrencyIcon(currency.Type), $"{currency.Amount}");
    static void AddChestReward(UiViewRewardSlotItem slot, ChestInfo chest, int count) => slot.Show(slot.ImageIconChest, chest.ChestIconWithBlackEyes, $"{count}");
    static void AddSquadsReward(UiViewRewardSlotItem slot, SquadCard card, int count) => slot.Show(slot.ImageIconCard, card.RewardBigIcon, $"x{count}");
    static void AddSpellReward(UiViewRewardSlotItem slot, SpellBase spell, int count) => slot.Show(slot.ImageIconCard, spell.Icon, $"x{count}");
}
