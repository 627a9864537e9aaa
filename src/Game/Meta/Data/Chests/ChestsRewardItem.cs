using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>An item that a chest always gives or may give.</summary>
public class ChestsRewardItem
{
    public ChestsRewardType ChestsRewardType;
    public string SquadId = "";
    public string SpellId = "";
    /// <summary>The name of the currency.</summary>
    public string Currency = "";
    public CardRarity CardRarity;
    public int Weight;
    public int CountMin, CountMax;
    /// <summary>Whether the item is always given.</summary>
    public bool FixedMarker;

    public static IEnumerable<string> AllSquadsId => DataHub.Instance.Squads.GetCardsInfoAsDictionary().Keys;
    public static IEnumerable<string> AllSpellsId => DataHub.Instance.Spell.GetCardsInfoAsDictionary().Keys;

    /// <summary>Reads the subtype, whose meaning depends on the type.</summary>
    internal void SetSubtype(SheetRow row, string column)
    {
        switch (ChestsRewardType)
        {
            case ChestsRewardType.Card: SquadId = row.GetName(column, Named.Hero); break;
            case ChestsRewardType.Currency: Currency = $"{row.GetEnum<ECurrencyType>(column)}"; break;
            case ChestsRewardType.Spell: SpellId = row.GetName(column, Named.Spell); break;
            default: CardRarity = row.GetEnum<CardRarity>(column); break;
        }
    }

    public override string ToString() =>
        $"ChestsRewardType: {ChestsRewardType}, SquadId: {SquadId}, SpellId: {SpellId}, Currency: {Currency}, FixedMarker: {FixedMarker}";
}
