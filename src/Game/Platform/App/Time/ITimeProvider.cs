namespace Brakkel.Platform;

/// The calendar of the menu: chests, deals and missions wait by it.
public interface ITimeProvider
{
    float DeltaTime { get; }
    float FixedDeltaTime { get; }
    DateTime GetUtcTime { get; }
    /// When it is next this hour of the player's day, at the present minute. In that hour itself: tomorrow.
    DateTime GetLerpedDayToTargetHours(int lerpedHour);
}
