using Brakkel.Composition;
using Brakkel.Platform;
using Modules.Adverts;
using Modules.General.Abstraction;
using Modules.Injection;
using R3;

namespace Brakkel.Ads;

/// <summary>Stops the game while an advert fills its window.</summary>
public sealed class AdvertPause(SignalBus signalBus, ITimeScaleService timeScaleService) : IInitializable, IDisposable
{
    IDisposable? start;

    public void Initialize() => start = signalBus.GetStream<SignalServiceInitialized>().Take(1).Subscribe(_ =>
    {
        if (AdvertisingManager.Instance is not { } manager)
            return;
        manager.OnAdShow += (module, result) =>
        {
            if (result == AdActionResultType.Success)
                Set(module, 0);
        };
        manager.OnAdHide += (module, _) => Set(module, 1);
    });

    public void Dispose() => start?.Dispose();

    void Set(AdModule module, float scale)
    {
        if (module != AdModule.Banner)
            timeScaleService.SetTimeScale(TimeScaleAxis.Advert, scale);
    }
}
