using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>A number of copies of a card that are for sale.</summary>
public class ShopSlotCardItem : UiView
{
    [Bound] public Image Icon = null!;
    [Bound] public Label TextCounter = null!, TextExperienceLevelCounter = null!;
    [Bound] public Slider ProgressBar = null!;
    [Bound] public RectTransform SliderDefaultBarColor = null!, SliderLevelUpAvaliableBar = null!;
    [Bound] public SceneObject CardsIcon = null!, UpgradeIcon = null!;
    [Bound] public Image FactionIcon = null!;

    protected override void WhenCreated() => ProgressBar.FillWith(SliderDefaultBarColor);

    /// <summary>Shows a card. The prefix is written before the number of copies.</summary>
    public void SetCard(ICard card, int count, string prefix)
    {
        TextCounter.Text = $"{prefix}{count}";
        Icon.Paint(card.RewardBigIcon);
        var faction = card is SquadCard hero ? DataHub.Instance.FactionsData.GetFactionInfo(hero.CounterFaction)?.Icon : null;
        FactionIcon.SceneObject.IsActive = faction is not null;
        FactionIcon.Paint(faction);
    }

    public void SetShardsProgress(int current, int target)
    {
        TextExperienceLevelCounter.Text = StepProgress.Words(current, target);
        ProgressBar.Value = StepProgress.Share(current, target);
        bool isReady = current >= target;
        SliderDefaultBarColor.SceneObject.IsActive = CardsIcon.IsActive = !isReady;
        SliderLevelUpAvaliableBar.SceneObject.IsActive = UpgradeIcon.IsActive = isReady;
        ProgressBar.FillWith(isReady ? SliderLevelUpAvaliableBar : SliderDefaultBarColor);
    }
}
