using Brakkel.Meta;

namespace Brakkel.Battle.Levels;

public class RarityPackTypeItem
{
    public CardRarity rarity;
    public int count;
}
