using Brakkel.Ads;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// The chest in the shop that fills with every advert. It is collected here.
public class AdChestPanel : UiView
{
    [Bound] public Button ButtonInfo = null!, ButtonCollect = null!;
    [Bound] public SceneObject SliderContainer = null!;
    [Bound] public Slider ProgressSlider = null!;
    [Bound] public Label TextCurrentViewsCounter = null!;
    [Bound] public RectTransform SliderDefaultBarColor = null!, SliderFilledBar = null!;
    IChestDataService chestDataService = null!;
    AdChestDataService adChestDataService = null!;
    IChestOpening chestRewardPresenter = null!;
    ChestInfo? currentChestInfo;
    IPlayer player = null!;

    public void InitView(IChestDataService chestDataService, AdChestDataService adChestDataService, IChestOpening chestRewardPresenter, IPlayer player)
    {
        (this.chestDataService, this.adChestDataService, this.chestRewardPresenter, this.player) = (chestDataService, adChestDataService, chestRewardPresenter, player);
        adChestDataService.OnAdViewCounted.Subscribe(_ => UpdatePanel()).AddTo(this);
        UpdatePanel();
        ButtonCollect.Clicked.Subscribe(_ =>
        {
            CollectReward();
            UpdatePanel();
        }).AddTo(this);
    }

    public void UpdatePanel()
    {
        currentChestInfo = DataHub.Instance.Chests.GetChestInfoById(adChestDataService.GetChestId());
        bool isFull = adChestDataService.HasRewardsChest();
        (ButtonCollect.SceneObject.IsActive, SliderContainer.IsActive) = (isFull, !isFull);
        if (!isFull)
            SetViewsProgress(adChestDataService.GetCurrentViews(), adChestDataService.GetRequiredViews());
    }

    public void SetViewsProgress(int current, int target)
    {
        TextCurrentViewsCounter.Text = StepProgress.Words(current, target);
        ProgressSlider.Value = StepProgress.Share(current, target);
    }

    /// The chest that is shown; the service goes on to the next one as soon as this is paid.
    void CollectReward()
    {
        if (currentChestInfo is not { } chest || !adChestDataService.HasRewardsChest())
            return;
        adChestDataService.CollectAdChestReward();
        chestDataService.CollectReward(chest.Id, player.CurrentChapter + 1, out var cards, out var newCards, out var currencies, isAdReward: true);
        chestRewardPresenter.Open(chest, cards, newCards, currencies);
    }
}
