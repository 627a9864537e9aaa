using Modules.Analytics;

namespace Brakkel.Analytics;

/// <summary>The start or the end of a level or of one of its rooms.</summary>
public class CommonEventData
{
    CommonEventData(CommonEventType type, int currentAbsoluteLevel, CommonEvents.LevelResult levelResult, int subLevelIndex) =>
        (CommonEventType, CurrentAbsoluteLevel, LevelResult, SubLevelIndex) = (type, currentAbsoluteLevel, levelResult, subLevelIndex);

    public CommonEventType CommonEventType { get; }
    /// <summary>The number of the level, counted through all chapters.</summary>
    public int CurrentAbsoluteLevel { get; }
    /// <summary>The index of the room, counted from 0.</summary>
    public int SubLevelIndex { get; }
    public CommonEvents.LevelResult LevelResult { get; }

    public static CommonEventData Create(CommonEventType type, int currentAbsoluteLevel, CommonEvents.LevelResult levelResult, int subLevelIndex) =>
        new(type, currentAbsoluteLevel, levelResult, subLevelIndex);

    public static CommonEventData Create(CommonEventType type, int currentAbsoluteLevel, int subLevelIndex) =>
        new(type, currentAbsoluteLevel, CommonEvents.LevelResult.Complete, subLevelIndex);

    public override string ToString() =>
        $"CommonEventType = {CommonEventType} CurrentLevel = {CurrentAbsoluteLevel} SubLevelIndex = {SubLevelIndex} LevelResult = {LevelResult}";
}
