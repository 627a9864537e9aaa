namespace Brakkel.Platform;

/// <summary>The clock for the waiting times of the menu, such as those of chests, deals and missions.</summary>
public interface ITimeProvider
{
    float DeltaTime { get; }
    float FixedDeltaTime { get; }
    DateTime GetUtcTime { get; }
    /// <summary>Returns when it will next be this hour in local time, at the current minute. If it is this hour now, that is tomorrow.</summary>
    DateTime GetLerpedDayToTargetHours(int lerpedHour);
}
