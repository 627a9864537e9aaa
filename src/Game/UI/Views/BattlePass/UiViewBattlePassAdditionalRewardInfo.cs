using Brakkel.Engine;

namespace Brakkel.UI;

/// What else the pass brings, in words.
public class UiViewBattlePassAdditionalRewardInfo : Component
{
    [Bound] public string localizationKey = "";
    [Bound] public Label textReward = null!;
}
