namespace Brakkel.Engine;

/// Distances from the four edges of a picture, in layout units.
public readonly record struct Margins(float Left, float Top, float Right, float Bottom);
