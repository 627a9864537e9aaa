using Brakkel.Engine;

namespace Brakkel.Platform;

public sealed class TimeProviderEngine : ITimeProvider
{
    public float DeltaTime => Clock.Delta;
    public float FixedDeltaTime => Clock.Step;
    public DateTime GetUtcTime => Clock.UtcNow;

    public DateTime GetLerpedDayToTargetHours(int lerpedHour) => WallClock.Next(lerpedHour, Clock.Now);
}
