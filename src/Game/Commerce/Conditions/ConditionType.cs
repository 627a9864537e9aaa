namespace Brakkel.Commerce;

public enum ConditionType { None, PlayerPayType, MaxReceipt, AvgReceipt, AvgScaledReceipt, HasCard, PlayerInLocation }
