using Modules.Injection;

namespace Brakkel.UI;

/// A list within the items of another, which no container fills.
interface INestedCollection
{
    void TakeServices(ILocalizationSetter? localizationSetter, SignalBus? signalBus);
}
