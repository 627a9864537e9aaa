using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Commerce;

/// <summary>A chest that the shop sells for coins or gems.</summary>
public class ChestShopItemInfo : DataAsset
{
    int slot;
    [TableValue("Value"), Needed, Names(Named.Chest)] public string ChestId = "";
    CurrencyVo price = new(ECurrencyType.Soft, 0);
    Sprite? background;

    public int Slot => slot;
    public CurrencyVo Price => price;
    public Sprite? Background => background;

    public string Id => Name;

    public static string[] chestsId => DataHub.Instance.Chests.Ids;

    public void SetRemoteData(SheetRow row)
    {
        row.Fill(this);
        price = ShopData.ReadPrice(row);
    }
}
