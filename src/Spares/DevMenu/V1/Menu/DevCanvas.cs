using Brakkel.Engine;
using Modules.Adverts;

namespace Modules.DevMenu.V1;

/// <summary>The older developer menu. It is opened with a button that can be dragged anywhere, or by lifting four fingers at once.</summary>
public class DevCanvas : Component
{
    const int FingersToOpen = 4;

    static ResourceSceneObject<DevCanvas>? prefab;
    static Action<bool>? onDevContentEnable;

    [Bound] DraggableButton buttonDevMenu = null!;
    [Bound] DevMenu devMenu = null!;

    internal static DevCanvas Instance
    {
        get
        {
            StaticState.Register(Forget);
            return (prefab ??= new(nameof(DevCanvas))).Instance;
        }
    }

    /// <summary>Raised with true when the menu has opened, and with false when it has closed.</summary>
    public static event Action<bool>? OnDevContentEnable
    {
        add
        {
            StaticState.Register(Forget);
            onDevContentEnable += value;
        }
        remove => onDevContentEnable -= value;
    }

    static void Forget() => (prefab, onDevContentEnable) = (null, null);

    internal DevMenu Menu => devMenu;

    protected override void WhenCreated()
    {
        buttonDevMenu.OnClick += ButtonDevMenu_OnClick;
        devMenu.OnClose += DevMenu_OnClose;
        BaseDevContent.OnChangeDebugButtonVisibility += BaseDevContent_OnChangeDebugButtonVisibility;
        BaseDevContent.OnChangeMenuOpacity += BaseDevContent_OnChangeMenuOpacity;
    }

    protected override void WhenDestroyed()
    {
        BaseDevContent.OnChangeDebugButtonVisibility -= BaseDevContent_OnChangeDebugButtonVisibility;
        BaseDevContent.OnChangeMenuOpacity -= BaseDevContent_OnChangeMenuOpacity;
    }

    protected override void WhenLateUpdated()
    {
        if (Input.TouchCount == FingersToOpen && Input.Touches.All(static t => t.Phase == TouchPhase.Ended))
            ShowDevMenuIfHidden();
    }

    void ShowDevMenuIfHidden()
    {
        if (!devMenu.SceneObject.IsActive)
            ChangeDevMenuVisibility(true);
    }

    public void ChangeDevMenuVisibility(bool isVisible)
    {
        devMenu.SceneObject.IsActive = isVisible;
        buttonDevMenu.SceneObject.IsActive = !isVisible;
        onDevContentEnable?.Invoke(isVisible);
    }

    void ButtonDevMenu_OnClick() => ChangeDevMenuVisibility(true);
    void DevMenu_OnClose() => ChangeDevMenuVisibility(false);

    void BaseDevContent_OnChangeDebugButtonVisibility(bool isVisible)
    {
        if (isVisible)
            buttonDevMenu.ShowImage();
        else
            buttonDevMenu.HideImage();
    }

    void BaseDevContent_OnChangeMenuOpacity(float opacity) => devMenu.Opacity = opacity;
}
