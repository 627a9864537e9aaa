namespace Brakkel.Meta;

public class QuestsVo
{
    public int CurrentQuestBlock;
    /// Maps and lists are made when something is written to them.
    public Dictionary<string, int>? CurrentQuestBlockSteps;
    public List<string>? CurrentQuestBlockClaimed;
    public int CurrentMainQuestIndex;
    public int CurrentMainQuestStep;
    public int MainQuestNumber;
    public Dictionary<string, string>? CurrentQuestsParameters;
    public Dictionary<string, int>? DailyQuestSteps;
    public List<string>? DailyClaimed;
    /// Local midnight.
    public DateTime LastDailyQuestsUpdate;
    public int MedalsForDayCollected;
    public List<string>? ActiveDailyQuests;
    public List<int>? ClaimedMilestones;
    public bool IsDailyTabAlreadyShownInSeason;
    /// Its reward was given; the next one comes when the player has seen what he got.
    public bool IsMainQuestClaimed;
}
