namespace Brakkel.Engine;

/// <summary>Text in the world, such as damage numbers and names above heads. It faces the viewer and is drawn in front of the world.</summary>
public sealed class WorldText : Component, IVisible
{
    [Bound(Optional = true)] string text = "";
    [Bound(Optional = true)] string style = "";
    [Bound(Optional = true)] float height = 0.5f;
    /// <summary>The width in units at which lines are broken; 0 for no limit.</summary>
    [Bound(Optional = true)] float width;

    internal readonly Lettering Words = WordWriter.Words();

    public string Text
    {
        get => Words.Text;
        set => Words.Text = value;
    }

    /// <summary>The height of the capital letters in units, which the object's scale multiplies.</summary>
    public float Height
    {
        get => height;
        set => height = value;
    }

    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }

    protected internal override void WhenCreated()
    {
        if (text.Length > 0)
            Text = text;
        if (style.Length > 0)
            Words.Style = TextStyle.Named(style);
        if (width > 0)
            (Words.Wraps, Words.Align, Words.Box) = (true, TextAlign.Centre, new(width / height * Words.Style.Size / WordWriter.FontHeight, 0));
    }

    public void Gather(WorldPicture picture)
    {
        if (Color.A > 0 && Words.Text.Length > 0)
            picture.Effects.Add(this);
    }
}
