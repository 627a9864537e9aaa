namespace Brakkel.UI;

/// <summary>The direction in which a panel slides.</summary>
public enum EAnimationTarget { Left, Right, Up, Down }
