namespace Modules.DevMenu.V1;

public class ButtonWidget(string label, string text, Action? onClick) : Widget(label)
{
    public string Text { get; } = text;
    public Action? OnClick { get; } = onClick;
}
