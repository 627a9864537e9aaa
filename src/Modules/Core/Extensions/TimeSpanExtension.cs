namespace Brakkel.Core;

/// The clock formats of timers on screens.
public static class TimeSpanExtension
{
    /// Whole days are left out; time that is over shows as zero.
    public static string ToHHMMSS(this TimeSpan span) => IsOver(span) ? "00:00:00" : $"{span.Hours:D2}:{span.Minutes:D2}:{span.Seconds:D2}";
    public static string ToHHMM(this TimeSpan span) => IsOver(span) ? "00:00" : $"{span.Hours:D2}:{span.Minutes:D2}";

    /// Whole hours are left out.
    public static string ToMMSS(this TimeSpan span) => IsOver(span) ? "00:00" : $"{span.Minutes:D2}:{span.Seconds:D2}";

    /// Hours count as minutes: 62:03.
    public static string ToTimerString(this TimeSpan span) => $"{span.Hours * 60 + span.Minutes:D2}:{span.Seconds:D2}";

    /// Days count as hours: 26:03:04.
    public static string ToShortTimeString(this TimeSpan span) => $"{span.Days * 24 + span.Hours}:{span.Minutes:D2}:{span.Seconds:D2}";

    static bool IsOver(TimeSpan span) => span <= TimeSpan.Zero;
}
