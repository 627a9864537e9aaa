using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Battle.Characters;

public class FactionInfo
{
    public string Id = "";
    public Sprite? Icon;
    public List<FactionDamageBonus> DamageBonus = [];
    Dictionary<CardRarity, int>? cache;

    public int GetDamageBonus(CardRarity rarity) => (cache ??= BuildCache()).GetValueOrDefault(rarity);

    /// The table has a row for each rarity and a column for each faction.
    public void SetData(Dictionary<string, SheetRow> rows)
    {
        foreach (var bonus in DamageBonus)
            if (rows.TryGetValue(bonus.HeroRarity.ToString(), out var row))
                bonus.DamageBonusPercent = row.ParamToValue.TryGetValue(Id, out string? cell)
                    ? int.Parse(cell.Replace("%", ""), CultureInfo.InvariantCulture)
                    : throw new InvalidDataException($"No data for rarity {bonus.HeroRarity} and Id {Id}");
        cache = BuildCache();
    }

    Dictionary<CardRarity, int> BuildCache()
    {
        var bonuses = new Dictionary<CardRarity, int>();
        foreach (var bonus in DamageBonus)
            bonuses.TryAdd(bonus.HeroRarity, bonus.DamageBonusPercent);
        return bonuses;
    }
}
