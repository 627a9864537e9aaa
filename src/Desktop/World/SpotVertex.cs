using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Desktop;

/// A corner of a round spot. The middle of the spot is at 0, its rim at 1.
struct SpotVertex
{
    public Vector3 Position;
    public Vector2 Within;
    public Color32 Color;
}
