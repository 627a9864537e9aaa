using Brakkel.Battle.Characters;
using Brakkel.UI;

namespace Brakkel.Modes;

/// <summary>Adapts a battle to the tutorial, and restores it afterwards.</summary>
public sealed class TutorialBattle(
    UiSchemeInGame uiSchemeInGame, UiViewInGamePause uiViewInGamePause, UiViewsIngameMainPresenter ingameMainPresenter, IHeroesGroupService heroesGroup)
{
    public void Begin()
    {
        uiSchemeInGame.ShowPresenter<UiViewsIngameMainPresenter>();
        RestrictExitToMenu(true);
        ingameMainPresenter.DontShowPerksTexts = true;
        heroesGroup.IsTutorialGroup = true;
    }

    public void ShowPerksTexts() => ingameMainPresenter.DontShowPerksTexts = false;

    public void End()
    {
        RestrictExitToMenu(false);
        ShowPerksTexts();
        heroesGroup.IsTutorialGroup = false;
    }

    void RestrictExitToMenu(bool value)
    {
        if (!value)
            uiSchemeInGame.UnLock();
        uiViewInGamePause.ButtonHome.SceneObject.IsActive = !value;
    }
}
