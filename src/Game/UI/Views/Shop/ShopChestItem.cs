using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>A chest for sale in the shop.</summary>
public class ShopChestItem : UiView
{
    [Bound] public Button ButtonSelect = null!;
    [Bound] public Label textPrice = null!, textTitle = null!, textDescription = null!;
    public Label? textTime;
    [Bound] public Image currencyIcon = null!;
    /// <summary>The appearance of the chests, by rarity.</summary>
    [Bound] public Dictionary<ChestRarity, SceneObject> ChestObjects = [];
    /// <summary>Pictures of the cards that lie in the chest, by rarity.</summary>
    [Bound] public Dictionary<CardRarity, SceneObject> Cards = [];
    public string chestID = "";

    public void SetRarityToChest(ChestRarity chestRarity, Color color)
    {
        ChestObjects[chestRarity].IsActive = true;
        textTitle.Color = color;
    }

    public void SetInfoToChest(string id, string price, string title, string description, Sprite? currencySprite)
    {
        chestID = id;
        (textPrice.Text, textTitle.Text, textDescription.Text) = (price, title, description);
        currencyIcon.Paint(currencySprite);
    }

    public void SetTime(string text) => textTime.Write(text);
}
