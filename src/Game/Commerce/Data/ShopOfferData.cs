using Brakkel.Composition;
using Brakkel.Engine;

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

    /// Updates the known ones, adds the new ones, and drops what the table no longer has.
    public bool ParseShopOffers(string text)
    {
        var imported = new HashSet<string>();
        foreach (var (key, row) in CommonContentSettings.Parse(text))
            try
            {
                var model = slots.Find(o => o.SlotId == key);
                if (model is null)
                    slots.Add(model = new());
                model.SetRemoteData(row);
                imported.Add(key);
                Tell("update offer info for : " + key);
            }
            catch (Exception error)
            {
                Log.Error($"Failed to update offer: {key}: {error.Message}");
                Log.Error(error.StackTrace ?? "");
                return false;
            }
        slots.RemoveAll(o => !imported.Contains(o.SlotId));
        return true;
    }
}
