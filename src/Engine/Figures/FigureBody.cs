namespace Brakkel.Engine;

/// What is seen of a figure: all its parts welded into one mesh, and a coarse twin that only casts shadows.
/// `Footprint` is about half as wide as the figure.
public sealed record FigureBody(Mesh Full, Mesh Shadow, float Footprint);
