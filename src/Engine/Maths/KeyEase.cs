namespace Brakkel.Engine;

/// How a value goes from the key before to this one, in clips and in effects. Back overshoots a little, hold waits and then jumps.
public enum KeyEase { Smooth, Linear, In, Out, Back, Hold }
