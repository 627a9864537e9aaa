using Brakkel.Sound;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Composition;

public sealed class InMenuStateController(IStateChangeController states, UiSchemeMainMenu uiSchemeMainMenu, ISoundService sounds, SignalBus signals)
    : StateController(TargetState, states, signals)
{
    const EGameState TargetState = EGameState.InMenu;
    const string Music = "music_menu";

    protected override void Init() => uiSchemeMainMenu.Hide();

    protected override void OnEnter()
    {
        base.OnEnter();
        uiSchemeMainMenu.ShowPresenter<UiViewsMainMenuButtonsBarPresenter>();
        uiSchemeMainMenu.ShowPresenter<UiViewMainMenuTopPanelPresenter>();
        uiSchemeMainMenu.ShowPresenter<UiViewMainMenuPagePresenter>();
        sounds.ResetCurrentAudioListenerToDefault();
        sounds.PlayMusic(Music);
    }

    protected override void OnExit()
    {
        base.OnExit();
        sounds.StopMusic();
        uiSchemeMainMenu.Hide();
    }
}
