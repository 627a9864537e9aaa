using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// <summary>Shows all steps of a cascade event, each of which is a quest. No such event ever runs, and nothing opens this window.</summary>
public sealed class UiViewCascadeEventPresenter(ICascadeEventDataService cascadeEventDataService, RewardIconsService rewardIcons, UIManagerService uiManagerService)
    : UiPresenter<UiViewCascadeEvent>, IBackButtonHandler
{
    readonly SerialDisposable timer = new();
    QuestProgressBarPresenter barPresenter = null!;

    public override void Initialize()
    {
        base.Initialize();
        View.EnableButtonEffects();
        barPresenter = new(View.ProgressBarView, rewardIcons);
        View.CloseButton.Clicked.Subscribe(_ => OnPressClose()).AddTo(Disposables);
        View.BackButton.Clicked.Subscribe(_ => OnPressClose()).AddTo(Disposables);
        View.InfoButton.Clicked.Subscribe(_ => OnPressInfo()).AddTo(Disposables);
        timer.AddTo(Disposables);
        View.Hide();
    }

    public override void Show()
    {
        base.Show();
        View.FadeIn();
        View.Transform.SetAsLastSibling();
        if (cascadeEventDataService.GetCurrentQuestInfo() is { } quest)
            barPresenter.Setup(cascadeEventDataService.DataVo!.CurrentQuestStep, quest);
        timer.Disposable = cascadeEventDataService.ShowTimeLeft(View.Timer, Localization);
        CreateCascade();
    }

    public override void Hide()
    {
        timer.Disposable = null;
        base.Hide();
    }

    /// <summary>Creates the list of steps, with the last quest on top.</summary>
    void CreateCascade()
    {
        View.ProgressCascade.Clear();
        if (cascadeEventDataService.GetCurrentEventInfo() is not { } info || cascadeEventDataService.DataVo is not { } record)
            return;
        var quests = info.EventsQuests;
        for (int i = quests.Count - 1; i >= 0; i--)
        {
            var item = (UiViewCascadeEventItem)View.ProgressCascade.AddItem();
            item.Number.Text = $"{i + 1}";
            item.Reward.icon.Paint(rewardIcons.GetRewardIcon(quests[i].QuestRewards[0]));
            item.Reward.count.Text = $"{quests[i].QuestRewards[0].Count}";
            item.Fill(i, record.CurrentQuestIndex, disableAnimation: true);
        }
        float fill = ShareOf(record.CurrentQuestIndex - 1);
        if (cascadeEventDataService.GetCurrentQuestInfo() is { } quest)
            fill += (ShareOf(record.CurrentQuestIndex) - fill) * record.CurrentQuestStep / quest.count;
        View.Slider.Value = Math.Clamp(fill, 0, 1);

        float ShareOf(int step) => (float)step / Math.Max(1, quests.Count - 1);
    }

    void OnPressClose()
    {
        if (IsShow())
            Hide();
    }

    void OnPressInfo()
    {
        OnPressClose();
        uiManagerService.Show<UiViewCascadeEventInfoPresenter>();
    }

    public bool OnBackButtonPressed()
    {
        OnPressClose();
        return true;
    }
}
