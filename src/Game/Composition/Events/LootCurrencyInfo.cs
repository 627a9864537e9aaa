using Brakkel.Meta;

namespace Brakkel.Events;

/// Coins picked up in battle.
public sealed record LootCurrencyInfo(ECurrencyType ECurrencyType, int Value);
