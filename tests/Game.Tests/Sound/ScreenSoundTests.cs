using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests.Meta;
using Brakkel.UI;

namespace Brakkel.Tests.Sound;

public sealed class ScreenSoundTests : StoredGameTest
{
    static int Playing(string sound) => Scenery.FindComponents<SoundSource>().Count(source => source.IsPlaying && source.Clip?.Name == sound);

    /// It begins when it has been rendered, beside the game.
    static void LetEnd(string sound) => Frames.Until(() => Playing(sound) == 0);

    [Fact]
    public void What_opens_over_a_screen_is_heard()
    {
        foreach (var open in (Action[])
        [
            static () => Get<BattlePassConfirmBuyStepPresenter>().ShowConfirmBuyStep(static _ => { }, 10),
            static () => Get<UiViewBattlePassOfferPresenter>().Show(),
            static () => Get<UiViewInGameHardShopPresenter>().Show(),
        ])
        {
            open();
            Assert.Equal(1, Playing("popup_appear"));
            LetEnd("popup_appear");
        }
    }

    [Fact]
    public void Each_reward_of_a_list_is_heard()
    {
        var rewards = Get<UiViewRewardsPresenter>();
        rewards.ShowRewards([RewardData.Create("Currency_Soft", 100)!, RewardData.Create("Currency_Hard", 5)!]);
        for (int i = 0; i < 2; i++)
        {
            Assert.Equal(1, Playing("popup_upgrade_appear"));
            LetEnd("popup_upgrade_appear");
            rewards.OnBackButtonPressed();
        }
        Assert.Equal(0, Playing("popup_upgrade_appear"));
    }
}
