using R3;

namespace Brakkel.UI;

/// One page of the menu. The pager takes every page that the container knows, and selects it.
public interface IMainMenuPage
{
    MainMenuPageType PageType { get; }
    UiView ViewBase { get; }
    void Init(UiView view);
    void Select();
    void UnSelect();
    Observable<Unit> OnShow { get; }
}
