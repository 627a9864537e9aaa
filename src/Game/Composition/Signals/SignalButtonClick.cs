using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>Sent when the player has used a button or toggle of a view.</summary>
public readonly record struct SignalButtonClick(RectTransform RectTransform);
