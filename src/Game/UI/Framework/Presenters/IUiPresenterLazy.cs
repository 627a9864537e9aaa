using R3;

namespace Brakkel.UI;

/// Of a presenter that its owner begins and ends, in place of a container.
public interface IUiPresenterLazy : IUiPresenterCommon
{
    Observable<UiPresenterLazy> OnShow { get; }
    Observable<UiPresenterLazy> OnHide { get; }
}
