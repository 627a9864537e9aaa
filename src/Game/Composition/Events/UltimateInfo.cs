namespace Brakkel.Events;

/// The mana now, what fills the bar, and the change.
public sealed record UltimateInfo(float Progress, float MaxProgress, float DeltaProgress);
