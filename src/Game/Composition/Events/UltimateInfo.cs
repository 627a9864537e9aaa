namespace Brakkel.Events;

/// <summary>The current mana, the mana that fills the bar, and the latest change.</summary>
public sealed record UltimateInfo(float Progress, float MaxProgress, float DeltaProgress);
