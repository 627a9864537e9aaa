using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>Shows a message to the tester, who can choose not to see it again.</summary>
public class Popup : Component
{
    [Bound] Label text = null!;
    [Bound] TumblerView dontShowTumbler = null!;
    TumblerModel? tumblerModel;
    Action<bool>? callback;

    /// <summary>Shows a message. When it is closed, the callback receives true if the tester doesn't want to see it again.</summary>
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
