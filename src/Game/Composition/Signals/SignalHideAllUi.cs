using Brakkel.UI;

namespace Brakkel.Composition;

/// <summary>Asks to hide all screens except that of one presenter.</summary>
public readonly record struct SignalHideAllUi(IUiPresenter UiPresenter);
