using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>The button that opens one page of the menu.</summary>
public class Tab : Component
{
    [Bound] Button button = null!;
    [Bound] SceneObject activeState = null!, inactiveState = null!;
    [Bound] Image[] icons = [];

    public event Action<Tab>? OnTabClicked;

    public bool ActiveTab { set => (activeState.IsActive, inactiveState.IsActive) = (value, !value); }

    protected override void WhenStarted() => button.Clicked.Add(_ => OnTabClicked?.Invoke(this));

    public void SetIcon(Sprite? icon)
    {
        if (icon is not null)
            foreach (var image in icons)
                image.Sprite = icon;
    }
}
