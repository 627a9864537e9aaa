using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Ads;

namespace Brakkel.Commerce;

/// What the shop always sells.
public class ShopData : TableBasedDataAsset
{
    Dictionary<string, ChestShopItemInfo> chestInfoPathsByIdes = [];
    Dictionary<string, SoftShopItemInfo> softInfoPathsByIdes = [];
    Dictionary<string, HardShopItemInfo> hardInfoPathsByIdes = [];
    string sheetName = "";
    DailyDealsShopInfo dailyDealsShopInfo = null!;
    AdChestDataInfo adChestDataInfo = null!;
    List<string> hardPacksForInGameShop = [];

    public DailyDealsShopInfo DailyDealsShopInfo => dailyDealsShopInfo;
    public AdChestDataInfo AdChestDataInfo => adChestDataInfo;
    public List<string> HardPacksForInGameShop => hardPacksForInGameShop;

    public string[] ChestsShopItems => [.. chestInfoPathsByIdes.Keys];

    public ChestShopItemInfo? GetChestShopInfoById(string id) => chestInfoPathsByIdes.GetValueOrDefault(id);
    public SoftShopItemInfo? GetSoftShopInfoById(string id) => softInfoPathsByIdes.GetValueOrDefault(id);
    public HardShopItemInfo? GetHardShopInfoById(string id) => hardInfoPathsByIdes.GetValueOrDefault(id);
    public Dictionary<string, ChestShopItemInfo> GetChestsInfoData() => chestInfoPathsByIdes;
    public Dictionary<string, SoftShopItemInfo> GetSoftInfoData() => softInfoPathsByIdes;

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseData(text);

    /// Rows find their packs by the slot.
    public bool ParseData(string text)
    {
        try
        {
            var rows = CommonContentSettings.ParseSingeKeyManyRowsData(text);
            foreach (var row in rows["Chests"])
                chestInfoPathsByIdes.Values.First(p => p.Slot == row.GetInt("Slot")).SetRemoteData(row);
            foreach (var row in rows["SoftCurrency"])
                softInfoPathsByIdes.Values.First(p => p.Slot == row.GetInt("Slot")).SetRemoteData(row);
            foreach (var row in rows["HardCurrency"])
                hardInfoPathsByIdes.Values.First(p => p.Slot == row.GetInt("Slot")).SetRemoteData(row);
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return false;
        }
    }

    internal static int ReadAmount(SheetRow row, string kind, string id) =>
        row.ParamToValue.TryGetValue("Value", out string? cell) && int.TryParse(cell, CultureInfo.InvariantCulture, out int amount) ? amount
        : throw new InvalidDataException($"{kind} pack {id}: please check the settings. At this point we use a numeric value instead of an id of some sort.");
}
