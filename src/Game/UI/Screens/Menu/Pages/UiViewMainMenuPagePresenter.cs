using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// The menu while it has no pages of its own: it leads straight into the campaign's next battle, and comes back after each.
public sealed class UiViewMainMenuPagePresenter(UiSchemeMainMenu scheme, IStateChangeController states, IPlayer player) : UiPresenter<UiViewFakePage>
{
    const float TimeForPage = 1, TimeForResult = 3;

    public override void Initialize()
    {
        base.Initialize();
        View.DescriptionFakeScreen.Text = Translate("fake_screen_description");
        scheme.AddPresenter<UiViewMainMenuPagePresenter>();
        View.Hide();
        ServicesHub.Instance.EventsService.LevelEvents.LevelFinished
            .Subscribe(_ => Tweens.After(TimeForResult, () => states.SetState(EGameState.InMenu), realTime: true).TiedTo(View)).AddTo(View);
    }

    public override void Show()
    {
        base.Show();
        Tweens.After(TimeForPage, Fight, realTime: true).TiedTo(View);
    }

    /// The first level waits for its lessons.
    void Fight()
    {
        if (player is { CurrentChapter: 0, CurrentLevel: 0 })
            player.SetCurrentLevel(1);
        ServicesHub.Instance.LevelService.SetLocation(null);
        states.SetState(EGameState.InGame);
    }
}
