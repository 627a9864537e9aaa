using Brakkel.Meta;

namespace Brakkel.Services.Ads;

public class ChapterAdChestInfo
{
    public Dictionary<CardRarity, int> cardRarityToCount = [];
}
