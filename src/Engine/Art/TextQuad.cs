namespace Brakkel.Engine;

/// <summary>The rectangle of one letter or its outline. The place is in layout units, measured from the box's upper left corner.</summary>
public struct TextQuad
{
    public Rect Place, Uv;
    /// <summary>The colours at the top and at the bottom.</summary>
    public Color32 Above, Below;
}
