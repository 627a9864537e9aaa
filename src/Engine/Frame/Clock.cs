namespace Brakkel.Engine;

/// The one clock of the program. It moves only when a frame begins; nothing else asks the machine for the time.
public static class Clock
{
    static Func<DateTime> utcNow = static () => DateTime.UtcNow;

    /// Seconds of game time in this frame, and since the start: real time multiplied by Scale, without the rest of a stall.
    public static float Delta { get; private set; }
    public static double Time { get; private set; }

    /// The same in real time, stalls included.
    public static float RealDelta { get; private set; }
    public static double RealTime { get; private set; }

    public static long Frame { get; private set; }

    /// How fast game time passes; 0 stops it, and with it the physics.
    public static float Scale
    {
        get => scale;
        set => scale = value >= 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "Time does not run backwards.");
    }
    static float scale = 1;

    /// Game seconds of one physics step.
    public static float Step { get; set; } = 0.02f;

    /// A frame longer than this counts as a stall; game time takes no more of it.
    public const float LongestFrame = 1f / 3;

    public static DateTime UtcNow => utcNow();
    public static DateTime Now => UtcNow.ToLocalTime();

    /// For tests: another calendar.
    public static void SetCalendar(Func<DateTime> utc) => utcNow = utc;

    internal static void Advance(double seconds)
    {
        Frame++;
        RealTime += seconds;
        RealDelta = (float)seconds;
        Delta = Math.Min(RealDelta, LongestFrame) * scale;
        Time += Delta;
    }

    internal static void Reset()
    {
        (Delta, Time, RealDelta, RealTime, Frame, scale, Step) = (0, 0, 0, 0, 0, 1, 0.02f);
        utcNow = static () => DateTime.UtcNow;
    }
}
