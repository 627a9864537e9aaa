namespace Brakkel.Meta;

public class QuestsVo
{
    public int CurrentQuestBlock;
    /// <summary>Null, like the other collections of this class, until it is used for the first time.</summary>
    public Dictionary<string, int>? CurrentQuestBlockSteps;
    public List<string>? CurrentQuestBlockClaimed;
    public int CurrentMainQuestIndex;
    public int CurrentMainQuestStep;
    public int MainQuestNumber;
    public Dictionary<string, string>? CurrentQuestsParameters;
    public Dictionary<string, int>? DailyQuestSteps;
    public List<string>? DailyClaimed;
    /// <summary>Midnight in local time.</summary>
    public DateTime LastDailyQuestsUpdate;
    public int MedalsForDayCollected;
    public List<string>? ActiveDailyQuests;
    public List<int>? ClaimedMilestones;
    public bool IsDailyTabAlreadyShownInSeason;
    /// <summary>Whether the reward of the main quest has been given. The next quest follows when the player has seen the reward.</summary>
    public bool IsMainQuestClaimed;
}
