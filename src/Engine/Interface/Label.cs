using System.Numerics;

namespace Brakkel.Engine;

/// Words in one style of the type scale. They may hold tags for colour, size and weight.
/// They lie in the middle of the rectangle's height.
public sealed class Label : Graphic
{
    readonly Lettering letters = new();
    TextStyle style = new(), off = new();

    public Label() => CatchesPointer = false;

    public string Text { get => letters.Text; set => letters.Text = value ?? ""; }

    public TextStyle Style
    {
        get => style;
        set
        {
            style = value;
            var dull = TextStyle.Named("button-off");
            off = style.EdgeWidth > 0 ? style with { Fill = dull.Fill, FillBelow = null, Edge = dull.Edge, Drop = Math.Min(style.Drop, dull.Drop) } : style;
        }
    }

    /// In place of the style's; 0 for the style's own.
    public float FontSize { get => letters.Size; set => letters.Size = value; }
    public TextAlign Align { get => letters.Align; set => letters.Align = value; }
    public bool Wraps { get => letters.Wraps; set => letters.Wraps = value; }
    /// Too much text for the rectangle gets smaller; otherwise it runs over.
    public bool SizesItself { get => letters.Shrinks; set => letters.Shrinks = value; }

    /// For what players write: tags and | in it are shown, not obeyed.
    public static string Plain(string text) => "<plain>" + text;

    /// For typewriters: only the first so many letters are seen. Tags don't count.
    public int VisibleLetters { get => letters.VisibleLetters; set => letters.VisibleLetters = value; }
    public int LetterCount => letters.LetterCount;

    public override Vector2 PreferredSize => letters.Measure(Wraps ? Rect.Size.X : float.PositiveInfinity);

    protected internal override void Draw(Brush brush)
    {
        var rect = Rect.Rect;
        letters.Style = brush.IsSwitchedOff ? off : style;
        letters.Box = rect.Size;
        foreach (ref readonly var quad in letters.Quads)
            brush.Quad(Lettering.Texture, new(rect.X + quad.Place.X, rect.Y + rect.Height - quad.Place.Y - quad.Place.Height, quad.Place.Width, quad.Place.Height), quad.Uv, quad.Above, quad.Below);
    }
}
