namespace Brakkel.Platform;

/// Who may slow the game down. Each has a scale of its own.
public enum TimeScaleAxis
{
    /// Slow motion of the battle.
    Common,
    Pause,
    SelectCardWindow,
    UaCheatPanel,
    /// One fills the window.
    Advert,
}
