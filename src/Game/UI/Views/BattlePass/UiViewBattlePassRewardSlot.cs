using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>One reward of the battle pass. Each kind of reward has its own image.</summary>
public class UiViewBattlePassRewardSlot : Component
{
    [Bound] public Button TakeRewardButton = null!;
    public Label? CountMedalRequered;
    [Bound] public Label CountRewards = null!;
    [Bound] public Image IconChest = null!, IconCard = null!, IconSpell = null!, IconCurrency = null!;
    [Bound] public SceneObject RewardTakeMark = null!, LockIcon = null!;

    public void ResetCheckMarks() => RewardTakeMark.IsActive = LockIcon.IsActive = false;
}
