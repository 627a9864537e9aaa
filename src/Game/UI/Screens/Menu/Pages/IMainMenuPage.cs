using R3;

namespace Brakkel.UI;

/// One page of the menu; the pager selects it.
public interface IMainMenuPage
{
    UiView ViewBase { get; }
    void Init(UiView view);
    void Select();
    void UnSelect();
    Observable<Unit> OnShow { get; }
}
