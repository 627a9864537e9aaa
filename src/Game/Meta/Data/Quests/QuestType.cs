namespace Brakkel.Meta;

public enum QuestType
{
    None,
    Kill,
    LevelUp,
    OpenChests,
    CompleteRooms,
    CompleteJourneys,
    CompleteChapter,
    UseSkill,
    UseSquad,
    UseSkillFromPlayerCards,
    UseSquadFromPlayerCards,
    GetDamage,
    CompleteQuests,
    CompleteAnyMissions,
    CompleteMissions,
    WatchAds,
    DailyPlay,
}
