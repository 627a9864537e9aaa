using Brakkel.Engine;

namespace Brakkel.UI;

/// A reward of the pass. Each kind has a picture of its own.
public class UiViewBattlePassRewardSlot : Component
{
    [Bound] public Button TakeRewardButton = null!;
    public Label? CountMedalRequered;
    [Bound] public Label CountRewards = null!;
    [Bound] public Image IconChest = null!, IconCard = null!, IconSpell = null!, IconCurrency = null!;
    [Bound] public SceneObject RewardTakeMark = null!, LockIcon = null!;

    public void ResetCheckMarks() => RewardTakeMark.IsActive = LockIcon.IsActive = false;
}
