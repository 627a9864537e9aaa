namespace Brakkel.UI;

/// Where a hand points; it sits on the other side of its target.
public enum HandIndicatorDirection { None, North, NorthEast, East, SouthEast, South, SouthWest, West, NorthWest }
