using Brakkel.Composition;
using Brakkel.Meta;

namespace Brakkel.Battle.Characters;

/// <summary>The factions of enemies, and the damage bonuses that heroes have against them.</summary>
public class FactionsData : TableBasedDataAsset
{
    List<FactionInfo> factions = [];
    string sheetName = "";
    List<string> allIds = [];
    Dictionary<string, FactionInfo>? cache;

    public List<FactionInfo> Factions => factions;

    public List<string> AllIds => allIds.Count > 0 ? allIds : allIds = [.. factions.Select(f => f.Id)];

    public FactionInfo? GetFactionInfo(string id)
    {
        if (cache is null)
        {
            cache = [];
            foreach (var faction in factions)
                cache[faction.Id] = faction;
        }
        return cache.GetValueOrDefault(id);
    }

    /// <summary>Returns the damage bonus in per cent, or 0 when there is none.</summary>
    public int GetDamageBonus(string heroFaction, CardRarity heroRarity) => GetFactionInfo(heroFaction)?.GetDamageBonus(heroRarity) ?? 0;

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseData(text);

    public bool ParseData(string text)
    {
        var rows = CommonContentSettings.Parse(text);
        return factions.Count(faction => !faction.SetData(rows)) == 0;
    }
}
