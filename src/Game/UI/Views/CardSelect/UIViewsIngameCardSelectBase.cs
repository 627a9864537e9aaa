using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A panel in which the player chooses cards during a battle: heroes or spells.</summary>
public class UIViewsIngameCardSelectBase : UiViewCanvasGroup
{
    /// <summary>The cards. They are created in this list, and dealt to their places in the same frame.</summary>
    [Bound] public CollectionUIViewCardItem CollectionUIViewCardItem = null!;
    [Bound] public Animator viewAnimator = null!;
    [Bound] public List<CardContainerData> CardContainers = [];
    [Bound] public Toggle ShowAdditionalInfoButton = null!;

    protected List<UiViewCardItem> Cards => CollectionUIViewCardItem.GetItems();

    /// <summary>Shows the given number of places. The others leave no gap.</summary>
    public void ShowPlaces(int count)
    {
        foreach (var place in CardContainers)
            place.Container.Transform.Parent!.SceneObject.IsActive = place.Index <= count;
    }

    public virtual void SetAllCardInfoInitialState(bool isActive)
    {
        foreach (var card in Cards)
            if (card.UiVewHeroInfo.Exists())
                card.UiVewHeroInfo.SetActiveAdditionalInfoInitialState(isActive);
    }

    public virtual void ShowAllCardInfoWithAnimation() { }
    public virtual void HideAllCardInfoWithAnimation() { }
    public virtual void ClearCardInfo() { }
}
