using System.Numerics;

namespace Brakkel.Engine;

public enum TouchPhase { Began, Moved, Still, Ended }

/// <summary>One finger on the window. Touch 0 also stands for the mouse while its primary button is held.</summary>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Delta);
