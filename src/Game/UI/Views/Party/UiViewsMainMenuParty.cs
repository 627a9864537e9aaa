using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A screen on which a squad can be put together by hand.</summary>
public class UiViewsMainMenuParty : UiViewCanvasGroup
{
    [Bound] public CollectionPartyHeroItem CollectionPartyHeroItem = null!;
    [Bound] public Button setFromDataButton = null!, clearButton = null!;
    [Bound] public Label cardsCounter = null!, minCards = null!, maxCards = null!;
    [Bound] public SceneObject minCardsHint = null!, countersContainer = null!;
    [Bound] public Color incorrectColor, correctColor;
}
