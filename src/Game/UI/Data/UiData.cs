using Brakkel.Engine;

namespace Brakkel.UI;

public class UiData : DataAsset
{
    Dictionary<string, Dictionary<string, string>> viewByCategories = [];
    bool isSkillsPanelEnabled;
    /// The time scale while the player chooses a card.
    float timeSlowing = 0.3f;
    float timeSlowingDuration = 0.5f;
    /// 0 keeps the bubble open.
    float rewardPopupBubbleHideDelay;
    string cardsPrefix = "";

    public bool IsSkillsPanelEnabled => isSkillsPanelEnabled;
    public float TimeSlowing => timeSlowing;
    public float TimeSlowingDuration => timeSlowingDuration;
    public float RewardPopupBubbleHideDelay => rewardPopupBubbleHideDelay;
    public string CardsPrefix => cardsPrefix;

    public string GetViewPath(string viewCategory, string viewName) => viewByCategories[viewCategory][viewName];
}
