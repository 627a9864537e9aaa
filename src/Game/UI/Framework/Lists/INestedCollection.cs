using Modules.Injection;

namespace Brakkel.UI;

/// <summary>A list inside an item of another list. No container injects its services, so the outer list passes them on.</summary>
interface INestedCollection
{
    void TakeServices(ILocalizationSetter? localizationSetter, SignalBus? signalBus);
}
