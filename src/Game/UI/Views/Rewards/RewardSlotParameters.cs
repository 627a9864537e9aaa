using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The parts of the screen that show a reward.</summary>
public class RewardSlotParameters
{
    [Bound] public SceneObject container = null!;
    [Bound] public Image icon = null!;
    [Bound] public Label counter = null!, label = null!, rarity = null!;
}
