namespace Brakkel.Meta;

/// <summary>The reason why a card can't be upgraded.</summary>
public enum UpgradeError { None, SoftCurrency, Shards, DataError }
