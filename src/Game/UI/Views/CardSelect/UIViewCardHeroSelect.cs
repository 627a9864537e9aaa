using Brakkel.Engine;

namespace Brakkel.UI;

public class UIViewCardHeroSelect : UIViewsIngameCardSelectBase
{
    [Bound] public RectTransform cardsContainers = null!;
    [Bound] public Button CheatButtonClose = null!;
    [Bound] public CollectionUiViewSquadBuff CollectionUiViewSquadBuff = null!;
    [Bound] public UiViewHeroOffer HeroOffer = null!;
    /// <summary>How far the cards move to make room for an offer.</summary>
    [Bound(Optional = true)] float _offerContainerYOffset = 75;
    float cardsContainerPositionY;

    protected override void WhenCreated() => cardsContainerPositionY = cardsContainers.AnchoredPosition.Y;

    public void InitHeroOffer(Sprite? icon)
    {
        HeroOffer.HeroIcon.Sprite = icon;
        MoveCards(cardsContainerPositionY + _offerContainerYOffset);
    }

    public new void Hide()
    {
        base.Hide();
        MoveCards(cardsContainerPositionY);
    }

    void MoveCards(float y) => cardsContainers.AnchoredPosition = cardsContainers.AnchoredPosition with { Y = y };

    public UIViewHeroSquadBuffItem CreateUIViewHeroSquadBuffItem() => CollectionUiViewSquadBuff.AddItem();
    public UIViewHeroSquadBuffItem GetUIViewHeroSquadBuffItem(string squadBuffId) => CollectionUiViewSquadBuff.GetItems().First(i => i.SquadBuffId == squadBuffId);
    public bool HasSquadItems(string squadBuffId) => CollectionUiViewSquadBuff.GetItems().Exists(i => i.SquadBuffId == squadBuffId);

    public override void ShowAllCardInfoWithAnimation() => Fold(isOpen: true);
    public override void HideAllCardInfoWithAnimation() => Fold(isOpen: false);

    void Fold(bool isOpen)
    {
        foreach (var card in Cards)
            if (card.UiVewHeroInfo.Exists())
                card.UiVewHeroInfo.ActiveAdditionalInfo(isOpen);
    }

    public override void ClearCardInfo()
    {
        foreach (var card in Cards)
            if (card.UiVewHeroInfo.Exists())
                card.UiVewHeroInfo.Hide();
    }
}
