using Brakkel.Composition;

namespace Brakkel.Meta;

public class QuestInfo
{
    /// <summary>Whether the quest counts only for players with the battle pass.</summary>
    public bool IsRequiredPremiumDailyPass;
    public Type category;
    public string questId = "";
    [TableValue("QuestType"), Names(Named.Text, "Quest_{0}")] public QuestType type;
    [TableValue("Count Value"), AtLeast(1)] public int count = 1;
    /// <summary>The enemy, card or difficulty that counts. Empty if any will do.</summary>
    public string parameter = "";
    [TableValue("LocalizationKey"), Names(Named.Text)] public string customLocalizationId = "";
    public List<RewardData> QuestRewards = [];

    public enum Type { Normal, Daily }
}
