namespace Brakkel.UI;

/// <summary>A side of a rectangle, or its centre.</summary>
public enum EPivotTarget { Left, Right, Up, Down, Center }
