using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

public class QuestReward
{
    public QuestRewardType RewardType;
    public string SquadId = "", SpellId = "";
    public ECurrencyType Currency;
    public ChestsTypeItem Chest = new();
    public int RewardCount;
    public Sprite? AlternativeIcon;

    public static IEnumerable<string> SquadsIds => DataHub.Instance.Squads.GetCardsInfoAsDictionary().Keys;
    public static IEnumerable<string> SpellsIds => DataHub.Instance.Spell.GetCardsInfoAsDictionary().Keys;
}
