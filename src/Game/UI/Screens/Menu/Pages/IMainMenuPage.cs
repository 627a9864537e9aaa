using R3;

namespace Brakkel.UI;

/// <summary>A page of the menu. <see cref="UiViewMainMenuPagePresenter"/> gets all pages from the container and opens one at a time.</summary>
public interface IMainMenuPage
{
    MainMenuPageType PageType { get; }
    UiView ViewBase { get; }
    void Init(UiView view);
    void Select();
    void UnSelect();
    Observable<Unit> OnShow { get; }
}
