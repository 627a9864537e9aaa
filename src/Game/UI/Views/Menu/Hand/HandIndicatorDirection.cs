namespace Brakkel.UI;

/// <summary>The direction in which a hand points. The hand is on the opposite side of its target.</summary>
public enum HandIndicatorDirection { None, North, NorthEast, East, SouthEast, South, SouthWest, West, NorthWest }
