namespace Brakkel.Engine;

/// One letter of a text, with what the tags around it say.
readonly record struct TextLetter(int Character, Typeface Face, float Scale, Color32? Color)
{
    /// At size 1, before the air between letters.
    public float Advance { get; } = Character == '\n' ? 0 : Face[Character].Advance * Scale;
}
