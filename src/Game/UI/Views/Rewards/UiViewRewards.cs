using Brakkel.Engine;

namespace Brakkel.UI;

/// Shows what the player has just got, one thing at a time.
public class UiViewRewards : UiView
{
    [Bound] public Animator Animator = null!;
    [Bound] public RewardSlotParameters ResourceSlot = null!;
    [Bound] public CardSlotParameters CardSlot = null!;
    [Bound] public Button backgroundButton = null!;
}
