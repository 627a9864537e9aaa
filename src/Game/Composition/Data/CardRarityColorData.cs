using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Composition;

public class CardRarityColorData : DataAsset
{
    Dictionary<CardRarity, Color> cardRarityColors = [];
    Dictionary<CardRarity, Color> cardTextColors = [];
    Dictionary<CardRarity, Color> cardRarityTitle = [];
    Dictionary<ChestRarity, Color> chestTitleColor = [];
    Color resourcedRarityColor;

    public Color ResourcedRarityColor => resourcedRarityColor;

    public Color GetCardRarityColorByType(CardRarity rarity) => cardRarityColors.GetValueOrDefault(rarity, Color.White);
    public Color GetCardTextColor(CardRarity rarity) => cardTextColors[rarity];
    public Color GetCardTitleColor(CardRarity rarity) => cardRarityTitle[rarity];
    public Color GetChestTextColor(ChestRarity rarity) => chestTitleColor[rarity];
}
