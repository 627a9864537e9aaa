using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

public class HeroMapIcon
{
    [Names(Named.Hero)] public string HeroId = "";
    public Sprite? Sprite;

    public static IEnumerable<string> AllSquadsId => DataHub.Instance.Squads.GetCardsInfoAsDictionary().Keys;
}
