using System.Numerics;

namespace Brakkel.Engine;

/// A straight strip from its object ahead: where a charge will go, how far a blow reaches.
public sealed class Strip : Streak
{
    readonly Vector3[] ends = new Vector3[2];

    /// In units; 0 draws nothing.
    public float Length { get; set; }

    internal override ReadOnlySpan<Vector3> Way
    {
        get
        {
            if (Length <= 0)
                return default;
            (ends[0], ends[1]) = (Transform.Position, Transform.Position + Transform.Forward * Length);
            return ends;
        }
    }
}
