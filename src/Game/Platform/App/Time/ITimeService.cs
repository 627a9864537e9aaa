namespace Brakkel.Platform;

/// <summary>The clock of the battle.</summary>
public interface ITimeService
{
    /// <summary>The total scale. It is overwritten when any scale of <see cref="ITimeScaleService"/> is set.</summary>
    float TimeScale { get; set; }
    /// <summary>The game time of a physics step, in seconds.</summary>
    float FixedDeltaTime { get; set; }
    float DeltaTime();
    float GameTime();
}
