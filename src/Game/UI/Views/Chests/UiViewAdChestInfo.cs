using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Shows what the advert chest can contain, and how many of the required adverts the player has watched.</summary>
public class UiViewAdChestInfo : UiViewCanvasGroup
{
    [Bound] public Image AdChestIcon = null!;
    [Bound] public Button CloseButton = null!;
    [Bound] public Label SoftCurrencyAmount = null!, HardCurrencyAmount = null!;
    [Bound] public SceneObject SoftCurrencyContainer = null!, HardCurrencyContainer = null!, CardContainer = null!;
    [Bound] public Label ChestTitle = null!;
    [Bound] public Slider ProgressSlider = null!;
    [Bound] public Label TextCurrentViewsCounter = null!;
    [Bound] public RectTransform SliderDefaultBarColor = null!, SliderFilledBar = null!;
    [Bound] public Dictionary<CardRarity, UiViewCardRarityAmount> CardsRarityAmounts = [];

    public void SetViewsProgress(int current, int target)
    {
        TextCurrentViewsCounter.Text = StepProgress.Words(current, target);
        ProgressSlider.Value = StepProgress.Share(current, target);
    }

    public sealed class Factory : ViewFactory<UiViewAdChestInfo>;
}
