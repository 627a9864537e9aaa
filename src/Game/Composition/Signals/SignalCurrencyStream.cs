using Brakkel.Meta;

namespace Brakkel.Composition;

/// Currency flies to the top of the screen.
public readonly record struct SignalCurrencyStream(ECurrencyType CurrencyType, int CountCurrency);
