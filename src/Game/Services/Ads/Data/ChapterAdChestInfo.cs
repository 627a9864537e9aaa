using Brakkel.Meta;

namespace Brakkel.Ads;

public class ChapterAdChestInfo
{
    public Dictionary<CardRarity, int> cardRarityToCount = [];
}
