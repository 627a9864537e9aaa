using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A card of the lottery, or the display of the main reward, which has no back.</summary>
public class UiViewLotteryItem : UiView
{
    static readonly int Reward = Animator.Id("Reward");

    [Bound(Optional = true)] public bool UseAnimation;
    public Animator? Animator;
    public Button? ShowReward;
    [Bound] public Image IconHeroCard = null!, IconCurrency = null!, IconChest = null!;
    [Bound] public Label CurrencyText = null!;
    public SceneObject? BackCard, ShowAdContainer;
    [Bound] public SceneObject RewardTookContainer = null!;
    public SceneObject? OpenTextContainer;
    [Bound] public SceneObject VfxMainReward = null!;
    public SceneObject? VfxOpenSlot;

    public void ShowRewardAnimation()
    {
        if (UseAnimation && Animator.Exists())
            Animator.SetBool(Reward, true);
    }

    /// <summary>Turns the card face down and makes it ready to be pressed.</summary>
    internal void Cover()
    {
        Clear();
        if (ShowReward.Exists())
            ShowReward.IsOn = true;
        BackCard.Switch(true);
        OpenTextContainer.Switch(true);
        ShowAdContainer.Switch(false);
        VfxMainReward.IsActive = false;
        VfxOpenSlot.Switch(false);
    }

    /// <summary>Removes everything from the face of the card.</summary>
    internal void Clear()
    {
        foreach (var part in (ReadOnlySpan<Component>)[CurrencyText, IconHeroCard, IconCurrency, IconChest])
            part.SceneObject.IsActive = false;
        RewardTookContainer.IsActive = false;
    }
}
