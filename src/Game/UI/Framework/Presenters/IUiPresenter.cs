using R3;

namespace Brakkel.UI;

public interface IUiPresenter : IUiPresenterCommon
{
    Observable<UiPresenter> OnShow { get; }
    Observable<UiPresenter> OnHide { get; }
}
