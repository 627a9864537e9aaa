using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A text about a further advantage of the battle pass.</summary>
public class UiViewBattlePassAdditionalRewardInfo : Component
{
    [Bound] public string localizationKey = "";
    [Bound] public Label textReward = null!;
}
