using Brakkel.UI;

namespace Brakkel.Composition;

public readonly record struct SignalShowView(UiView View);
