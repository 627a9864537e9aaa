using Modules.Injection;

namespace Brakkel.UI;

/// <summary>A <see cref="TransientUiPresenter{TFactory, TView}"/> that also has access to the signal bus.</summary>
public abstract class TransientUiPresenterLazy<TFactory, TView> : TransientUiPresenter<TFactory, TView>
    where TFactory : ViewFactory<TView>
    where TView : UiView
{
    [Inject] protected SignalBus signalBus = null!;
}
