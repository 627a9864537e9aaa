using R3;

namespace Brakkel.UI;

/// <summary>A presenter that is initialised and disposed by its owner instead of a container.</summary>
public interface IUiPresenterLazy : IUiPresenterCommon
{
    Observable<UiPresenterLazy> OnShow { get; }
    Observable<UiPresenterLazy> OnHide { get; }
}
