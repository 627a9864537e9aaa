using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Battle.Combat;

/// All spells.
public class SpellsData : TableBasedDataAsset
{
    List<SpellBase> spellsList = [];
    string sheetName = "";
    string spellInfoSheetName = "";
    List<string> defaultSpells = [];
    List<string> spellIds = [];
    int deckSlotsCount = 6;

    public List<SpellBase> SpellsList => spellsList;
    public List<string> DefaultSpells => defaultSpells;
    public int DeckSlotsCount => deckSlotsCount;

    public int Count => spellsList.Count;
    public List<string>? HeroUltimateNames => spellsList.Count == 0 ? null : [.. spellsList.Select(s => s.Id)];

    public Dictionary<string, SpellBase> GetCardsInfoAsDictionary()
    {
        var spells = new Dictionary<string, SpellBase>();
        foreach (var spell in spellsList)
            spells[spell.Id] = spell;
        return spells;
    }

    public SpellBase? GetSpellById(string id) => spellsList.Find(s => s.Id == id);

    public void UpdateIds() => spellIds = [.. GetCardsInfoAsDictionary().Keys];

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        bool hasBalance = await ImportSpellBalance(sheetNameToGid, timeOffset);
        return await ImportSpellInfo(sheetNameToGid, timeOffset) && hasBalance;
    }

    async Task<bool> ImportSpellBalance(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseBalanceData(text);

    async Task<bool> ImportSpellInfo(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(spellInfoSheetName, sheetNameToGid, timeOffset) is { } text && ParseInfo(text);

    public bool ParseBalanceData(string text) => Update(text, static (spell, row) => spell.SetRemoteData(row));

    public bool ParseInfo(string text) => Update(text, static (spell, row) =>
    {
        spell.SetRarity(Enum.Parse<CardRarity>(row.GetString("Rarity")));
        spell.SetUiChapterUnlock(row.GetInt("UI Location Unlocks"));
    });

    bool Update(string text, Action<SpellBase, SheetRow> update)
    {
        foreach (var (key, row) in CommonContentSettings.Parse(text))
            try
            {
                update(GetSpellById(key) ?? throw new KeyNotFoundException("There is no such spell."), row);
                Tell("update spell info for : " + key);
            }
            catch (Exception error)
            {
                Log.Error($"Failed to update spell: {key}: {error.Message}");
                Log.Error(error.StackTrace ?? "");
                return false;
            }
        return true;
    }
}
