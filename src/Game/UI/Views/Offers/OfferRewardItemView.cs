using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>One reward of an offer. Each kind of reward has its own image.</summary>
public sealed class OfferRewardItemView : UiView
{
    [Bound] public Image HeroCardIcon = null!, IconCurrencyPack = null!, IconChest = null!, IconSpecial = null!;
    [Bound] public Button ShowInfoButton = null!;
    [Bound] public Image CheckMark = null!;
    [Bound(Optional = true)] public Color TurnOffColor;
    [Bound] public SceneObject PlusMarkerObject = null!, VfxGlowObject = null!;
    [Bound] public Label RewardCount = null!;

    public void ApplyChestRewardToView(ChestInfo chest) => Apply(IconChest, chest.ChestIconWithBlackEyes, "");
    public void ApplyChestRewardToView(ChestInfo chest, int count) => Apply(IconChest, chest.ChestIconWithBlackEyes, $"{count}");
    public void ApplyHeroRewardToView(Sprite? icon, int rewardCount) => Apply(HeroCardIcon, icon, $"{rewardCount}");
    public void ApplyCurrencyRewardToView(Sprite? currencyIcon, int rewardCount) => Apply(IconCurrencyPack, currencyIcon, $"{rewardCount}");
    public void ApplySpecialRewardToView(Sprite? icon, string description) => Apply(IconSpecial, icon, description);
    public void SetRewardCount(int count) => RewardCount.Text = $"{count}";

    void Apply(Image image, Sprite? icon, string words)
    {
        foreach (var other in Icons)
            other.SceneObject.IsActive = other == image;
        image.Sprite = icon;
        RewardCount.Text = words;
    }

    Image[] Icons => [HeroCardIcon, IconCurrencyPack, IconChest, IconSpecial];

    /// <summary>Shows that the offer with this reward has been bought.</summary>
    public void TurnOff()
    {
        ShowInfoButton.IsOn = false;
        foreach (var image in (Image[])[CheckMark, .. Icons])
            image.Color = TurnOffColor;
        RewardCount.SceneObject.IsActive = false;
    }
}
