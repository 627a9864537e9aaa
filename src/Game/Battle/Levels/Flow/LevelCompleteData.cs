namespace Brakkel.Battle.Levels;

/// How a level has ended. The trial mission is the one that belongs to a campaign level, if any.
public sealed record LevelCompleteData(CurrentLevelData CurrentLevelData, bool IsWin, TrialMissionData? TrialMissionData);
