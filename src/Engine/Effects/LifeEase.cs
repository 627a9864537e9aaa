namespace Brakkel.Engine;

/// How a value goes from the key before to this one; the same words as in the figures' clips.
public enum LifeEase { Smooth, Linear, In, Out, Back, Hold }
