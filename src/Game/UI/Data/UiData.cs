using Brakkel.Engine;

namespace Brakkel.UI;

public class UiData : DataAsset
{
    Dictionary<string, Dictionary<string, string>> viewByCategories = [];
    bool isSkillsPanelEnabled;
    /// <summary>The time scale of the battle while the player chooses a spell.</summary>
    float timeSlowing = 0.3f;
    float timeSlowingDuration = 0.5f;
    /// <summary>The seconds after which a bubble with rewards that the player has opened on the map closes by itself. At 0 it stays open.</summary>
    float rewardPopupBubbleHideDelay;
    string cardsPrefix = "";

    public bool IsSkillsPanelEnabled => isSkillsPanelEnabled;
    public float TimeSlowing => timeSlowing;
    public float TimeSlowingDuration => timeSlowingDuration;
    public float RewardPopupBubbleHideDelay => rewardPopupBubbleHideDelay;
    public string CardsPrefix => cardsPrefix;

    public string GetViewPath(string viewCategory, string viewName) => viewByCategories[viewCategory][viewName];
}
