using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class SpellsTypeItem
{
    public string spellType = "";
    public int Count;

    public static IEnumerable<string> AllTypeIds => DataHub.Instance.Spell.GetCardsInfoAsDictionary().Keys;
}
