namespace Brakkel.Meta;

/// What stands in the way of a card's next level.
public enum UpgradeError { None, SoftCurrency, Shards, DataError }
