using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Injection;

namespace Brakkel.UI;

/// What is seen of a screen, a panel or a popup. It announces when it comes and goes, if a container has made it.
public class UiView : Component
{
    [Inject] SignalBus? signalBus;
    bool isInitialized;

    /// Whether its own object is switched on, whatever is above.
    public bool IsShow => SceneObject.IsActive;

    public void Show(bool isShow)
    {
        if (this is UiViewCanvasGroup group)
            (group.IsClosing, group.CanvasGroup.Alpha) = (false, isShow ? 1 : 0);
        ChangeActiveState(isShow);
    }

    public void Hide() => ChangeActiveState(false);

    /// The first call announces the state even if it is what it was.
    public void ChangeActiveState(bool makeActive)
    {
        if (isInitialized && IsShow == makeActive)
            return;
        isInitialized = true;
        SceneObject.IsActive = makeActive;
        SendVisibilityChangedSignal(makeActive);
    }

    void SendVisibilityChangedSignal(bool isVisible)
    {
        if (isVisible)
            signalBus?.Fire(new SignalShowView(this));
        else
            signalBus?.Fire(new SignalHideView(this));
    }
}
