using Brakkel.Engine;

namespace Brakkel.UI;

/// Times are in seconds.
public class UiSettings : DataAsset
{
    float delayHideSeconds = 0.2f;
    float uiUpdateIntervalSeconds = 1;
    float hintDurationShowSeconds = 2;
    /// The map scrolls back by itself after so long without a touch.
    float autoScrollTime = 5;
    /// "https://…", the page of the game in its store. Where there is none, none is opened.
    string storeListingLink = "";

    public float DelayHideSeconds => delayHideSeconds;
    public float UiUpdateIntervalSeconds => uiUpdateIntervalSeconds;
    public float HintDurationShowSeconds => hintDurationShowSeconds;
    public float AutoScrollTime => autoScrollTime;
    public string StoreListingLink => storeListingLink;
}
