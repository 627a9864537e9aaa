using System.Numerics;

namespace Brakkel.Engine;

public enum TouchPhase { Began, Moved, Still, Ended }

/// One finger on the window. Touch 0 is also the mouse with its primary button.
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Delta);
