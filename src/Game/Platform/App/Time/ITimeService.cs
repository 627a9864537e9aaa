namespace Brakkel.Platform;

/// The clock of the battle.
public interface ITimeService
{
    /// The total itself: the next one who sets a scale of <see cref="ITimeScaleService"/> writes over it.
    float TimeScale { get; set; }
    /// Game seconds of a physics step.
    float FixedDeltaTime { get; set; }
    float DeltaTime();
    float GameTime();
}
