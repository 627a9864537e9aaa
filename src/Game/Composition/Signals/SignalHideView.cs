using Brakkel.UI;

namespace Brakkel.Composition;

public readonly record struct SignalHideView(UiView View);
