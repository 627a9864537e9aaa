namespace Brakkel.Engine;

/// <summary>One letter of a text, formatted by the tags around it.</summary>
readonly record struct TextLetter(int Character, Typeface Face, float Scale, Color32? Color)
{
    /// <summary>The distance to the next letter at size 1, without additional spacing.</summary>
    public float Advance { get; } = Character == '\n' ? 0 : Face[Character].Advance * Scale;
}
