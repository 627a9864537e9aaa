namespace Brakkel.Engine;

/// A soft round shadow that lies flat where its object is.
public sealed class GroundShadow : Component, IVisible
{
    /// About half as wide as what stands there.
    public float Size = 0.3f;
    public Color Tint = Color.Black;

    void IVisible.Gather(WorldPicture picture) => picture.Spots.Add(new(Transform.Position, Size * Transform.WorldScale.X, Tint));
}
