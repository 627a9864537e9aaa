namespace Brakkel.Battle.Levels;

/// <summary>The result of a level. TrialMissionData is only set for campaign levels with a trial mission.</summary>
public sealed record LevelCompleteData(CurrentLevelData CurrentLevelData, bool IsWin, TrialMissionData? TrialMissionData);
