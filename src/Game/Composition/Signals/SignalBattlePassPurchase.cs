namespace Brakkel.Composition;

public readonly record struct SignalBattlePassPurchase(string BattlePassId);
