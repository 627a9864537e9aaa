namespace Brakkel.Engine;

/// <summary>How a value moves from the previous key to this one, in clips and effects. Back overshoots a little; Hold waits and then jumps.</summary>
public enum KeyEase { Smooth, Linear, In, Out, Back, Hold }
