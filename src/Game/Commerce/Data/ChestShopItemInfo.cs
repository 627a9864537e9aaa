using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Commerce;

/// A chest for coins or gems.
public class ChestShopItemInfo : DataAsset
{
    int slot;
    public string ChestId = "";
    CurrencyVo price = new(ECurrencyType.Soft, 0);
    Sprite? background;

    public int Slot => slot;
    public CurrencyVo Price => price;
    public Sprite? Background => background;

    public string Id => Name;

    public static string[] chestsId => DataHub.Instance.Chests.Ids;

    public void SetRemoteData(SheetRow row)
    {
        price = new(Enum.Parse<ECurrencyType>(row.GetString("Price Currency Type")), row.GetInt("Price"));
        ChestId = row.GetString("Value");
    }
}
