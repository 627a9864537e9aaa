using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Gallery;

static class DuelViews
{
    public static IEnumerable<FilledView> All =>
    [
        FilledView.Of<UiViewPvPBattle>("duel before its bet", "duel", view =>
        {
            Fill(view);
            view.SetBotAvatar(DataHub.Instance.PvPData.UnknownAvatar);
            view.SetBotName(null);
            view.SetExpireDate(null);
            view.SetPaidEntryContainerActive(true);
            view.SetStartBattleContainerActive(false);
            view.SetBet(Goods.Text("PvP_FreeEntryFee"));
            view.SetGameModeDescriptionText(Goods.Text("PvP_FindOpponentDescription"));
        }),
        FilledView.Of<UiViewPvPBattle>("duel", "duel", view =>
        {
            Fill(view);
            view.SetBotAvatar(Goods.Art("avatar/owl"));
            view.SetBotName("Thimble");
            view.SetExpireDate("17:42");
            view.SetPaidEntryContainerActive(false);
            view.SetStartBattleContainerActive(true);
            view.SetGameModeDescriptionText(Goods.Text("PvP_FightToWin"));
            view.MainAnimator.SetBool(Animator.Id("BetsMade"), true);
            view.SetPlayerKillCount(57);
            view.SetBotKillCount(48);
        }),
        FilledView.Of<UiViewPvPBattle>("faces for the duel", "duel", view =>
        {
            Fill(view);
            var faces = view.AvatarSelectionView;
            faces.Show(true);
            foreach (var (name, sprite) in DataHub.Instance.PvPData.AvatarSprites)
            {
                var face = faces.UiAvatarCollection.AddItem();
                (face.AvatarSprite, face.CheckmarkEnabled) = (sprite, faces.UiAvatarCollection.Count == 1);
            }
        }),
        FilledView.Of<UiViewPvPRename>("name for the duel", "duel-name", static view => view.Nickname = "Rowan"),
        FilledView.Of<UiViewPvPTutorial>("how duels work", "duel-help", static _ => { }),
        FilledView.Of<UiViewIngamePvPBrief>("duel at the start of a level", "duel-brief", view =>
        {
            view.SetPlayerAvatar(Goods.Art("avatar/fox"));
            view.SetBotAvatar(Goods.Art("avatar/owl"));
            view.SetPlayerNickname("Rowan");
            view.SetBotNickname("Thimble");
            view.SetPlayerKillCount(57);
            view.SetBotKillCount(48);
        }),
    ];

    static void Fill(UiViewPvPBattle view)
    {
        view.SetRewardButtonContainerActive(false);
        view.SetVictoryReward(260);
        view.SetPlayerName("Rowan");
        view.SetPlayerAvatar(Goods.Art("avatar/fox"));
    }
}
