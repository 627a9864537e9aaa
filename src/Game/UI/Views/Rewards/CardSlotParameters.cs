using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// Where a reward that is a card is shown.
public class CardSlotParameters : RewardSlotParameters
{
    [Bound] public SceneObject newBadge = null!;
    /// From the common cards on.
    [Bound] public SceneObject[] newVfxByRarity = [];
    [Bound] public Image FactionImage = null!;

    public void SetNewVfxByRarity(CardRarity cardRarity) => newVfxByRarity[(int)cardRarity - 1].IsActive = true;
}
