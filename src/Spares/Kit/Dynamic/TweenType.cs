namespace Modules.Tarnlet.Dynamic;

public enum TweenType { Move, LocalMove, AnchoredMove, Rotate, LocalRotate, Scale, Fade, Color }
