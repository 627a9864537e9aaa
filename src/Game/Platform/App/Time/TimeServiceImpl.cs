using Brakkel.Engine;

namespace Brakkel.Platform;

public sealed class TimeServiceImpl : ITimeService
{
    public float TimeScale { get => Clock.Scale; set => Clock.Scale = value; }
    public float FixedDeltaTime { get => Clock.Step; set => Clock.Step = value; }
    public float DeltaTime() => Clock.Delta;
    public float GameTime() => (float)Clock.Time;
}
