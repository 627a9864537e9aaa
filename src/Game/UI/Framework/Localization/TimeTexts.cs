namespace Brakkel.UI;

public static class TimeTexts
{
    /// How long something still takes, for a label of its own: nothing stands before the first number.
    public static string TimeLeft(this ILocalizationProvider words, TimeSpan time) => words.GetTime(time).Trim();
}
