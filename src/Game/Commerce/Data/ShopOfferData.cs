using Brakkel.Composition;

namespace Brakkel.Commerce;

public class ShopOfferData : TableBasedDataAsset
{
    int maxSlotCount;
    List<OfferSlotModel> slots = [];
    string sheetName = "";

    public int MaxSlotCount => maxSlotCount;
    public List<OfferSlotModel> Slots => slots;

    public OfferSlotModel GetSlotById(string slotId) => slots.First(s => s.SlotId == slotId);

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseShopOffers(text);

    public bool ParseShopOffers(string text) =>
        UpdateRecords(CommonContentSettings.Parse(text).Values, slots, static o => o.SlotId, static (o, row) => o.SetRemoteData(row), "update offer info for : ");
}
