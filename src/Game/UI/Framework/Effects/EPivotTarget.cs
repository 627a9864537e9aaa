namespace Brakkel.UI;

/// A side of a rectangle.
public enum EPivotTarget { Left, Right, Up, Down, Center }
