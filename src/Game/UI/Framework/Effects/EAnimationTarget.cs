namespace Brakkel.UI;

/// Where a panel goes, or comes from.
public enum EAnimationTarget { Left, Right, Up, Down }
