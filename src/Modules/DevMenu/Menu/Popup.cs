using Brakkel.Engine;

namespace Modules.DevMenu;

/// Tells the tester something, until he has had enough of it.
public class Popup : Component
{
    [Bound] Label text = null!;
    [Bound] TumblerView dontShowTumbler = null!;
    TumblerModel? tumblerModel;
    Action<bool>? callback;

    /// Calls back, when it is closed, with whether it shall not come again.
    public void Show(string message, Action<bool>? callback)
    {
        text.Text = message;
        this.callback = callback;
        SceneObject.IsActive = true;
        tumblerModel ??= dontShowTumbler.Bind(new TumblerModel { Label = "Больше не показывать" });
        tumblerModel.Value = false;
    }

    public void Hide()
    {
        SceneObject.IsActive = false;
        callback?.Invoke(tumblerModel is { Value: true });
    }
}
