using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>Menu content that begins with the widgets that most games need.</summary>
public abstract class OptionalDevContent : BaseDevContent
{
    protected OptionalDevContent(IReadOnlyList<string> backgrounds, int currentBackground, Color currentColor) => this
        .AddButtonWidget("Unlock all", "UNLOCK", OnUnlockAll)
        .AddTumblerWidget("UI/UX", true, OnChangeUIUX)
        .AddSwitchWidget("Background", backgrounds, currentBackground, OnChangeBackground)
        .AddColorWidget("BackgroundColor", currentColor, OnChangeBackgroundColor)
        .AddSeparator("Game settings");

    protected abstract void OnUnlockAll();
    protected abstract void OnChangeUIUX(bool isShown);
    protected abstract void OnChangeBackground(string background);
    protected abstract void OnChangeBackgroundColor(Color color);
}
