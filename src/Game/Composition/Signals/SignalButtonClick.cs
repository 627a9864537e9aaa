using Brakkel.Engine;

namespace Brakkel.Composition;

/// A button or toggle of a view was used.
public readonly record struct SignalButtonClick(RectTransform RectTransform);
