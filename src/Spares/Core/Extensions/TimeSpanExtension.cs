namespace Brakkel.Core;

/// <summary>Formats time spans for timers on the screen.</summary>
public static class TimeSpanExtension
{
    /// <summary>Leaves out whole days. Negative times are shown as zero.</summary>
    public static string ToHHMMSS(this TimeSpan span) => IsOver(span) ? "00:00:00" : $"{span.Hours:D2}:{span.Minutes:D2}:{span.Seconds:D2}";
    public static string ToHHMM(this TimeSpan span) => IsOver(span) ? "00:00" : $"{span.Hours:D2}:{span.Minutes:D2}";

    /// <summary>Leaves out whole hours. Negative times are shown as zero.</summary>
    public static string ToMMSS(this TimeSpan span) => IsOver(span) ? "00:00" : $"{span.Minutes:D2}:{span.Seconds:D2}";

    /// <summary>Leaves out whole days and counts hours as minutes, for example 62:03.</summary>
    public static string ToTimerString(this TimeSpan span) => $"{span.Hours * 60 + span.Minutes:D2}:{span.Seconds:D2}";

    /// <summary>Counts days as hours, for example 26:03:04.</summary>
    public static string ToShortTimeString(this TimeSpan span) => $"{span.Days * 24 + span.Hours}:{span.Minutes:D2}:{span.Seconds:D2}";

    static bool IsOver(TimeSpan span) => span <= TimeSpan.Zero;
}
