using Brakkel.Engine;

namespace Brakkel.UI;

/// In seconds.
public class UiSettings : DataAsset
{
    float delayHideSeconds = 0.2f;
    float uiUpdateIntervalSeconds = 1;
    float hintDurationShowSeconds = 2;
    /// The map scrolls back by itself after so long without a touch.
    float autoScrollTime = 5;

    public float DelayHideSeconds => delayHideSeconds;
    public float UiUpdateIntervalSeconds => uiUpdateIntervalSeconds;
    public float HintDurationShowSeconds => hintDurationShowSeconds;
    public float AutoScrollTime => autoScrollTime;
}
