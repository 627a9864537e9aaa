using Modules.Injection;

namespace Brakkel.UI;

/// A transient presenter that also has the signal bus.
public abstract class TransientUiPresenterLazy<TFactory, TView> : TransientUiPresenter<TFactory, TView>
    where TFactory : ViewFactory<TView>
    where TView : UiView
{
    [Inject] protected SignalBus signalBus = null!;
}
