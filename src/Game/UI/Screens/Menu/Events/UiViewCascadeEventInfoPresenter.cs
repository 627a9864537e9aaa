using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// <summary>Explains the next step of a cascade event. Opens by itself when such an event has begun and the player is in the menu.</summary>
public sealed class UiViewCascadeEventInfoPresenter(
    ICascadeEventDataService cascadeEventDataService, RewardIconsService rewardIcons, IStateChangeController stateChangeController, UIManagerService uiManagerService,
    IEventsService events)
    : TransientUiPresenter<UiViewCascadeEventInfo.Factory, UiViewCascadeEventInfo>, IBackButtonHandler
{
    const float ShowDelay = 1;

    /// <summary>Whether an event has begun that the player has not been told about yet, because they are in a battle.</summary>
    bool needToShow;

    public override void Initialize()
    {
        base.Initialize();
        cascadeEventDataService.OnEventStarted.Subscribe(_ =>
        {
            needToShow = true;
            TryShow(stateChangeController.State);
        }).AddTo(Disposables);
        stateChangeController.OnEnterState.Subscribe(TryShow).AddTo(Disposables);
    }

    void TryShow(EGameState state)
    {
        if (!needToShow || state != EGameState.InMenu)
            return;
        needToShow = false;
        Tweens.After(ShowDelay, () => uiManagerService.Show<UiViewCascadeEventInfoPresenter>(), realTime: true);
    }

    public override void Show()
    {
        base.Show();
        var view = View!;
        view.EnableButtonEffects();
        Listen(view.CloseButton, Hide);
        Listen(view.BackButton, Hide);
        Listen(view.StartButton, () =>
        {
            Hide();
            events.IndicatorEvents.RequestPointToBattle();
        });
        view.Info.Text = Translate("cascade_kill_quest_description");
        cascadeEventDataService.ShowTimeLeft(view.Timer, Localization).AddTo(TransientDisposables!);
        if (cascadeEventDataService.GetCurrentQuestInfo() is { } quest)
            new QuestProgressBarPresenter(view.ProgressBarView, rewardIcons).Setup(cascadeEventDataService.DataVo!.CurrentQuestStep, quest);
        view.Transform.SetAsLastSibling();
        view.FadeIn();

        void Listen(Button button, Action action) => button.Clicked.Subscribe(_ => action()).AddTo(TransientDisposables!);
    }

    public bool OnBackButtonPressed()
    {
        Hide();
        return true;
    }
}
