namespace Brakkel.Engine;

/// Words that stand in the world and face the viewer, in front of everything: damage, names over heads. Others are painted on the floor, and people walk over them.
public sealed class WorldText : Component, IVisible
{
    [Bound(Optional = true)] string text = "";
    [Bound(Optional = true)] string style = "";
    [Bound(Optional = true)] float height = 0.5f;
    /// Longer lines are broken; 0 never breaks any.
    [Bound(Optional = true)] float width;
    [Bound(Optional = true)] bool onFloor;

    internal readonly Lettering Words = WordWriter.Words();

    public string Text
    {
        get => Words.Text;
        set => Words.Text = value;
    }

    public bool OnFloor
    {
        get => onFloor;
        set => onFloor = value;
    }

    /// Of its capitals, in units; the scale of the object multiplies it.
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
