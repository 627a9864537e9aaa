using Brakkel.Composition;

namespace Brakkel.Meta;

public class QuestInfo
{
    /// It counts only with the battle pass.
    public bool IsRequiredPremiumDailyPass;
    public Type category;
    public string questId = "";
    public QuestType type;
    public int count = 1;
    /// The enemy, card or difficulty that counts; empty for any.
    public string parameter = "";
    public string customLocalizationId = "";
    public List<RewardData> QuestRewards = [];

    public enum Type { Normal, Daily }
}
