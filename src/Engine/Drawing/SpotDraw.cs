using System.Numerics;

namespace Brakkel.Engine;

/// <summary>One soft round spot on the ground.</summary>
public readonly record struct SpotDraw(Vector3 Place, float Size, Color Color);
