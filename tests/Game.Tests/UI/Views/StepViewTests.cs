using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests.UI.Views;

public sealed class StepViewTests : ScreenViewTest
{
    [Theory]
    [InlineData(1, "MarkerFilled Checkmark")]
    [InlineData(2, "MarkerProgress Vfx")]
    [InlineData(3, "MarkerEmpty Vfx")]
    public void A_stair_is_done_current_or_ahead(int index, string shown)
    {
        var step = (UiViewCascadeEventItem)Show<UiViewCascadeEvent>("stairs").ProgressCascade.AddItem();
        step.Fill(index, 2, disableAnimation: true);
        SceneObject[] marks = [step.MarkerEmpty, step.MarkerProgress, step.MarkerFilled, step.Reward.Checkmark, step.Reward.Vfx];
        Assert.Equal(shown, string.Join(' ', marks.Where(static m => m.IsActive).Select(static m => m.Name)));
    }

    [Fact]
    public void A_rung_is_reached_at_its_very_value()
    {
        var rung = (UiViewProgressReward)Show<UiViewsMainMenuEvent>("event").ProgressRewards.AddItem();
        rung.SliderValue = 0.5f;
        rung.FillIfReached(0.49f);
        Assert.False(rung.MarkerFilled.IsActive);
        rung.FillIfReached(0.5f);
        Assert.True(rung.MarkerFilled.IsActive);
    }

    [Fact]
    public void A_bubble_over_a_booster_goes_by_itself()
    {
        var booster = Show<UiViewShopBooster>("booster-shop").UiViewShopBoosterItem;
        booster.ActivateBubble();
        GameLoop.Advance(2);
        booster.ActivateBubble();
        Assert.True(booster.IsBubbleActive);
        GameLoop.Advance(1.1);
        Assert.False(booster.IsBubbleActive);
    }

    [Fact]
    public void A_squad_by_hand_keeps_to_its_limits()
    {
        var party = Show<PartyScreen>("party-screen");
        int most = DataHub.Instance.HeroesGroup.MaxHeroesCardsInDeck;
        party.ChangeCardsCount("Archer", -1);
        for (int i = 0; i <= most; i++)
            party.ChangeCardsCount("Archer", 1);
        Assert.Equal(most, party.GetTotalCards());
        party.SetCardsCount("Archer", 101);
        Assert.Equal(most, party.GetTotalCards());
    }
}
