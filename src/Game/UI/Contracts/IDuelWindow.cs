namespace Brakkel.UI;

/// Where duels are entered and their results seen.
public interface IDuelWindow : IUiPresenter
{
    bool IsAnyTutorialActive { get; }
}
