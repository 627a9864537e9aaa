using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The farm page, with its missions and the panel of the timed event.</summary>
public class UiViewsMainMenuFarm : UiViewCanvasGroup
{
    [Bound] public Label Title = null!, TimeTitle = null!;
    public Label? SubTitle;
    [Bound] public Label Timer = null!;
    [Bound] public UiViewFarmMission[] FarmMissions = [];
    [Bound] public Label EventTimeTitle = null!, EventTimeText = null!;
    [Bound] public UiViewEventInfo CurrentEvent = null!;
    [Bound] public ScrollList ScrollRect = null!;
    [Bound] public SceneObject LockPageOverlay = null!, TimeInfo = null!;
    [Bound] public Label TextLocked = null!;

    public void UnlockPage() => SetLocked(false);

    public void LockPage(string lockPageText)
    {
        SetLocked(true);
        TextLocked.Text = lockPageText;
    }

    void SetLocked(bool isLocked) => (LockPageOverlay.IsActive, ScrollRect.SceneObject.IsActive, TimeInfo.IsActive) = (isLocked, !isLocked, !isLocked);
}
