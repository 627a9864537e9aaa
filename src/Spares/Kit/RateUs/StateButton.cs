using Brakkel.Engine;

namespace Modules.Tarnlet.RateUs;

/// <summary>A button that is replaced by another object while it can't be pressed.</summary>
public class StateButton
{
    public Button activeButton = null!;
    public SceneObject? inactiveButtonRoot;

    public void SetActive(bool isActive)
    {
        activeButton.SceneObject.IsActive = isActive;
        inactiveButtonRoot.Switch(!isActive);
    }

    public void Hide()
    {
        activeButton.SceneObject.IsActive = false;
        inactiveButtonRoot.Switch(false);
    }
}
