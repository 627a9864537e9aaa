using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Injection;

namespace Brakkel.UI;

/// <summary>The visible part of a screen, panel or popup. When created by a container, it sends a signal each time it is shown or hidden.</summary>
public class UiView : Component
{
    [Inject] SignalBus? signalBus;
    bool isInitialized;

    /// <summary>Whether the view's own object is active, regardless of its parents.</summary>
    public bool IsShow => SceneObject.IsActive;

    public void Show(bool isShow)
    {
        if (this is UiViewCanvasGroup group)
            (group.IsClosing, group.CanvasGroup.Alpha) = (false, isShow ? 1 : 0);
        ChangeActiveState(isShow);
    }

    public void Hide() => ChangeActiveState(false);

    /// <summary>Shows or hides the view and sends the signal for it. The first call sends the signal even if the state doesn't change.</summary>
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
