using Brakkel.Engine;

namespace Brakkel.UI;

/// Where a reward is shown.
public class RewardSlotParameters
{
    [Bound] public SceneObject container = null!;
    [Bound] public Image icon = null!;
    [Bound] public Label counter = null!, label = null!, rarity = null!;
}
