using Brakkel.Meta;

namespace Brakkel.Composition;

/// <summary>Asks for an animation in which currency flies to the top of the screen.</summary>
public readonly record struct SignalCurrencyStream(ECurrencyType CurrencyType, int CountCurrency);
