using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Desktop;

/// <summary>A corner of a round spot. Within is the position in the spot: its length is 0 at the centre and 1 at the edge.</summary>
struct SpotVertex
{
    public Vector3 Position;
    public Vector2 Within;
    public Color32 Color;
}
