namespace Brakkel.Engine;

/// <summary>How a sound gets softer between its minimum and its maximum distance.</summary>
public enum SoundRolloff
{
    /// <summary>As in nature: at twice the distance, the sound is half as loud.</summary>
    Logarithmic,
    /// <summary>The volume decreases evenly to zero.</summary>
    Linear,
}
