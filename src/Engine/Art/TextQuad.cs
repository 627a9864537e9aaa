namespace Brakkel.Engine;

/// The picture of one letter, or of its outline. The place is in layout units, right and down from the upper left of the box.
public struct TextQuad
{
    public Rect Place, Uv;
    /// Its colours at the top and at the foot.
    public Color32 Above, Below;
}
