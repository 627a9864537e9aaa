using System.Globalization;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The bar of buttons that open the pages of the menu.</summary>
public class UiViewsMainMenuButtonsBar : UiView
{
    static readonly int RedDot = Animator.Id("RedDot"), GreenDot = Animator.Id("GreenDot");

    [Bound] public ToggleGroupButton ButtonHeroShop = null!, ButtonLocations = null!, ButtonParty = null!, ButtonFarm = null!, ButtonFake = null!;
    [Bound] public ButtonsToggleGroup ToggleGroup = null!;
    [Bound] public Image ButtonShopIcon = null!;
    [Bound] public SceneObject ButtonShopLock = null!;
    [Bound] public SceneObject PartyRedDot = null!;
    [Bound] public Label PartyRedDotText = null!;
    [Bound] public Image ButtonFarmIcon = null!;
    [Bound] public SceneObject ButtonFarmLock = null!, ButtonFarmRedDot = null!;
    [Bound] public Label ButtonFarmTooltipText = null!, ButtonFakeTooltipText = null!;
    /// <summary>Shows which page is open.</summary>
    [Bound] public ScrollBar ScreenPageScrollBar = null!;
    [Bound] public ArrowButtonAnimationController ArrowButtonAnimationController = null!;
    [Bound] Animator cardRedDotAnimator = null!;

    /// <summary>Shows the number of new heroes.</summary>
    public void ShowRedDot(int count) => ShowDot(RedDot, count);

    /// <summary>Shows the number of heroes that can be upgraded.</summary>
    public void ShowGreenDot(int count) => ShowDot(GreenDot, count);

    void ShowDot(int trigger, int count)
    {
        PartyRedDot.IsActive = true;
        cardRedDotAnimator.SetTrigger(trigger);
        PartyRedDotText.Text = count.ToString(CultureInfo.InvariantCulture);
    }

    public void SetButtonAvailable(Image image, SceneObject lockIcon, bool available)
    {
        lockIcon.IsActive = !available;
        image.Alpha = available ? 1 : 0.5f;
    }
}
