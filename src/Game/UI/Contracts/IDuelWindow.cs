namespace Brakkel.UI;

/// <summary>The window in which the player enters duels and sees their results.</summary>
public interface IDuelWindow : IUiPresenter
{
    bool IsAnyTutorialActive { get; }
}
