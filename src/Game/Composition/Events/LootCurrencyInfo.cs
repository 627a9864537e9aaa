using Brakkel.Meta;

namespace Brakkel.Events;

/// <summary>An amount of currency that was picked up in a battle.</summary>
public sealed record LootCurrencyInfo(ECurrencyType ECurrencyType, int Value);
