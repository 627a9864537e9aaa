using Brakkel.UI;

namespace Brakkel.Composition;

/// Asks for an empty screen, but for one presenter.
public readonly record struct SignalHideAllUi(IUiPresenter UiPresenter);
