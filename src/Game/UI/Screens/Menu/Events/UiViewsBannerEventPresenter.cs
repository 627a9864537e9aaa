using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Modes;
using R3;

namespace Brakkel.UI;

/// <summary>Announces an event. A press anywhere closes the banner and leads to the event.</summary>
public sealed class UiViewsBannerEventPresenter(IEventModeDataService eventModeDataService, IEventsService events) : UiPresenter<UiViewBanner>, IBackButtonHandler
{
    public override void Initialize()
    {
        base.Initialize();
        foreach (var button in (ReadOnlySpan<Button>)[View.BannerBackButton, View.ContentButton, View.CloseButton])
            button.Clicked.Subscribe(_ => OnCloseButtonClick()).AddTo(Disposables);
        View.Hide();
    }

    public override void Show()
    {
        if (!eventModeDataService.IsCurrentEventActive() || eventModeDataService.GetCurrentEventInfo() is not { } info)
            return;
        base.Show();
        View.Timer.Text = Localization.TimeLeft(eventModeDataService.GetTimeToEventEnd());
        View.Title.Text = Translate(info.EventLocalizationId);
        View.BannerBack.Paint(info.CustomBannerImage);
        View.Transform.SetAsLastSibling();
        View.FadeIn();
    }

    public void OnCloseButtonClick()
    {
        if (!IsShow())
            return;
        Hide();
        events.PlayerEvents.GoToEvents();
    }

    public bool OnBackButtonPressed()
    {
        OnCloseButtonClick();
        return true;
    }
}
