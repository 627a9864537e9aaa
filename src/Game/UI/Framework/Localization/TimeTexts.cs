namespace Brakkel.UI;

public static class TimeTexts
{
    /// <summary>Formats a remaining time without a leading space, for a label that shows nothing else.</summary>
    public static string TimeLeft(this ILocalizationProvider words, TimeSpan time) => words.GetTime(time).Trim();
}
