namespace Brakkel.Engine;

/// <summary>Converts notes to numbers that count semitones: "C4" is 60, "F#3" is 54, "Bb5" is 82.</summary>
static class Tones
{
    static readonly int[] naturals = [9, 11, 0, 2, 4, 5, 7];

    public static double Hertz(double tone) => 440 * Math.Pow(2, (tone - 69) / 12);

    public static int Parse(string note)
    {
        int letter = note.Length == 0 ? -1 : char.ToUpperInvariant(note[0]) - 'A';
        int sign = note.Length < 2 ? 0 : note[1] == '#' ? 1 : note[1] == 'b' ? -1 : 0;
        if (letter is < 0 or > 6 || !int.TryParse(note.AsSpan(sign == 0 ? 1 : 2), out int octave))
            throw new FormatException($"'{note}' is no note");
        return 12 * (octave + 1) + naturals[letter] + sign;
    }
}
