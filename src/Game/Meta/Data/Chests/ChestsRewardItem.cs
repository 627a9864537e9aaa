using Brakkel.Composition;

namespace Brakkel.Meta;

/// Something that a chest gives always, or may give.
public class ChestsRewardItem
{
    public ChestsRewardType ChestsRewardType;
    public string SquadId = "";
    public string SpellId = "";
    /// The name of one.
    public string Currency = "";
    public CardRarity CardRarity;
    public int Weight;
    public int CountMin, CountMax;
    /// It is always given.
    public bool FixedMarker;

    public static IEnumerable<string> AllSquadsId => DataHub.Instance.Squads.GetCardsInfoAsDictionary().Keys;
    public static IEnumerable<string> AllSpellsId => DataHub.Instance.Spell.GetCardsInfoAsDictionary().Keys;

    /// What the subtype means depends on the type.
    public void SetSubtype(string subtype)
    {
        switch (ChestsRewardType)
        {
            case ChestsRewardType.Card: SquadId = subtype; break;
            case ChestsRewardType.Currency: Currency = subtype; break;
            case ChestsRewardType.Spell: SpellId = subtype; break;
            default: CardRarity = Enum.Parse<CardRarity>(subtype); break;
        }
    }

    public override string ToString() =>
        $"ChestsRewardType: {ChestsRewardType}, SquadId: {SquadId}, SpellId: {SpellId}, Currency: {Currency}, FixedMarker: {FixedMarker}";
}
