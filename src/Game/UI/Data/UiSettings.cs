using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>General settings of the interface. All times are in seconds.</summary>
public class UiSettings : DataAsset
{
    float delayHideSeconds = 0.2f;
    float uiUpdateIntervalSeconds = 1;
    float hintDurationShowSeconds = 2;
    /// <summary>The time without a touch after which the map scrolls back by itself.</summary>
    float autoScrollTime = 5;
    /// <summary>The address of the game's page in the store, starting with "https://". When it is empty, no page is opened.</summary>
    string storeListingLink = "";

    public float DelayHideSeconds => delayHideSeconds;
    public float UiUpdateIntervalSeconds => uiUpdateIntervalSeconds;
    public float HintDurationShowSeconds => hintDurationShowSeconds;
    public float AutoScrollTime => autoScrollTime;
    public string StoreListingLink => storeListingLink;
}
