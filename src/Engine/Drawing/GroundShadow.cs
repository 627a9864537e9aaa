namespace Brakkel.Engine;

/// <summary>A soft round shadow that lies flat at its object's position.</summary>
public sealed class GroundShadow : Component, IVisible
{
    /// <summary>About half the width of what casts the shadow.</summary>
    public float Size = 0.3f;
    public Color Tint = Color.Black;

    void IVisible.Gather(WorldPicture picture) => picture.Spots.Add(new(Transform.Position, Size * Transform.WorldScale.X, Tint));
}
