using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Shows the rewards that the player has just received, one at a time.</summary>
public class UiViewRewards : UiView
{
    [Bound] public Animator Animator = null!;
    [Bound] public RewardSlotParameters ResourceSlot = null!;
    [Bound] public CardSlotParameters CardSlot = null!;
    [Bound] public Button backgroundButton = null!;
}
