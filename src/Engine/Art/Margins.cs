namespace Brakkel.Engine;

/// <summary>Distances from the four edges of a picture, in layout units.</summary>
public readonly record struct Margins(float Left, float Top, float Right, float Bottom);
