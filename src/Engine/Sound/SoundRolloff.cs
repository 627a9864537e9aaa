namespace Brakkel.Engine;

/// How a sound gets softer between its nearest and its farthest distance.
public enum SoundRolloff
{
    /// As in nature: twice as far, half as loud.
    Logarithmic,
    /// Evenly down to nothing.
    Linear,
}
