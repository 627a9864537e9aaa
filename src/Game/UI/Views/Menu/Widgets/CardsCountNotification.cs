using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A notification that slides in for a moment and says how many cards the deck needs.</summary>
public class CardsCountNotification : Component
{
    [Bound] Label minCardCount = null!;
    int targetY;
    float tweenDuration = 0.3f, showDuration = 1.9f;
    float initialY;
    CanvasGroup canvasGroup = null!;
    RectTransform rectTransform = null!;
    TweenSequence? cardsCountTween;

    protected override void WhenCreated()
    {
        (canvasGroup, rectTransform) = (SceneObject.GetOrAddComponent<CanvasGroup>(), (RectTransform)Transform);
        initialY = rectTransform.AnchoredPosition.Y;
        canvasGroup.Alpha = 0;
    }

    public void Show()
    {
        minCardCount.Text = DataHub.Instance.HeroesGroup.MinHeroesCardsInDeck.ToString(CultureInfo.InvariantCulture);
        cardsCountTween?.Kill();
        cardsCountTween = Tweens.Sequence()
            .Append(rectTransform.AnchoredYTo(targetY, tweenDuration).Eased(Ease.OutQuad)).Join(canvasGroup.FadeTo(1, tweenDuration))
            .AppendInterval(showDuration)
            .Append(rectTransform.AnchoredYTo(initialY, tweenDuration).Eased(Ease.InQuad)).Join(canvasGroup.FadeTo(0, tweenDuration))
            .TiedTo(this);
    }
}
