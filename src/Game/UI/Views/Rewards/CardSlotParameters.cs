using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>The parts of the screen that show a reward that is a card.</summary>
public class CardSlotParameters : RewardSlotParameters
{
    [Bound] public SceneObject newBadge = null!;
    /// <summary>One effect per rarity, starting with common cards.</summary>
    [Bound] public SceneObject[] newVfxByRarity = [];
    [Bound] public Image FactionImage = null!;

    public void SetNewVfxByRarity(CardRarity cardRarity) => newVfxByRarity[(int)cardRarity - 1].IsActive = true;
}
