namespace Brakkel.Engine;

/// <summary>The settings that all sounds of a category share. The loudness is on the scale of <see cref="Hearing.Level"/>.</summary>
sealed record SoundCategory(string Name, double Loudness, double Vary, double[] Room)
{
    public const string Instruments = "instrument";

    public static SoundCategory Parse(string line)
    {
        var words = new SoundWords(line.Replace("[", "").Replace("]", " "));
        var category = new SoundCategory(words.Need(), words.Number("loud", -22), words.Number("vary", 0), words.Numbers("room"));
        words.End();
        return category;
    }
}
