using System.Numerics;

namespace Brakkel.Engine;

/// One soft round spot on the ground.
public readonly record struct SpotDraw(Vector3 Place, float Size, Color Color);
