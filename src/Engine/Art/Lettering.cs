using System.Numerics;

namespace Brakkel.Engine;

public enum TextAlign { Left, Centre, Right }

/// One picture of a letter, or of its outline. The place is in layout units, right and down from the upper left of the box.
public struct TextQuad
{
    public Rect Place, Uv;
    public Color32 Above, Below;
}

/// The words of one element, laid out in a box. Changing what it already is costs nothing;
/// it lays itself out again when it is asked after a change.
public sealed class Lettering
{
    /// May hold <color=#RRGGBB>, <size=40>, <b> and line breaks; `|` breaks a line too.
    public string Text { get; set; } = "";
    public TextStyle Style { get; set; } = new();
    /// In place of the style's.
    public Color32? Fill { get; set; }
    /// In place of the style's; 0 for the style's own.
    public float Size { get; set; }
    public Vector2 Box { get; set; }
    public TextAlign Align { get; set; } = TextAlign.Centre;
    public bool Wraps { get; set; }
    /// Too much text for the box gets smaller; otherwise it runs over.
    public bool Shrinks { get; set; } = true;
    /// Only the first so many letters are drawn; the layout is that of the whole text.
    public int VisibleLetters { get; set; } = int.MaxValue;

    /// Letters of the text, without tags.
    public int LetterCount => 0;
    /// Room that the words take in the box.
    public Vector2 Extent => default;
    /// The size at which the words fit.
    public float FittingSize => Style.Size;

    /// Room that the words would take without a box, or wrapped at a width.
    public Vector2 Measure(float width = float.PositiveInfinity) => default;

    /// Outlines first, then letters; valid until the next change of anything here or of <see cref="Atlas.Version"/>.
    public ReadOnlySpan<TextQuad> Quads => default;

    /// The texture of all quads.
    public static Texture Texture => Atlas.Plain;
}
