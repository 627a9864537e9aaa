namespace Brakkel.Platform;

/// <summary>The causes that can slow the game down. Each has a scale of its own.</summary>
public enum TimeScaleAxis
{
    /// <summary>Slow motion of the battle.</summary>
    Common,
    Pause,
    SelectCardWindow,
    UaCheatPanel,
    /// <summary>An advert that fills the window.</summary>
    Advert,
}
