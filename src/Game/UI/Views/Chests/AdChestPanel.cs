using Brakkel.Ads;
using Brakkel.Commerce;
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
    AdChestDataService adChestDataService = null!;
    RewardGiver rewardGiver = null!;
    ShowRewardsService showRewardsService = null!;
    ChestInfo? currentChestInfo;

    public void InitView(AdChestDataService adChestDataService, RewardGiver rewardGiver, ShowRewardsService showRewardsService)
    {
        (this.adChestDataService, this.rewardGiver, this.showRewardsService) = (adChestDataService, rewardGiver, showRewardsService);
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
        showRewardsService.Show(rewardGiver.GiveAdChest(chest.Id));
    }
}
