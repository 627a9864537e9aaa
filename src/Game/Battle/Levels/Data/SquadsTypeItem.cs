using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

public class SquadsTypeItem
{
    public string squadType = "";
    public int Count;

    public static IEnumerable<string> AllTypeIds => DataHub.Instance.Squads.GetCardsInfoAsDictionary().Keys;
}
