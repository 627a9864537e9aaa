using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

public class DataTransitionalHeroIcons : DataAsset
{
    Dictionary<string, Sprite> transientRewardIcon = [];

    public Sprite GetTransientRewardIcon(string cardId) => transientRewardIcon[cardId];
}
