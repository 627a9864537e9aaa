using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Modules.General.Abstraction;
using Modules.Injection;
using R3;

namespace Brakkel.Ads;

/// The game's only way to adverts with a reward. It tells everybody how an advert ended and remembers when each was watched, before it answers who asked.
public class AdManagerProvider(SignalBus signalBus, ServicesHub hub) : ISetLoadedData, IReset
{
    readonly Subject<AdModule> onAdsWatched = new();
    AdVo adVo = new();

    /// Handed to nobody: whatever is watched must be counted here.
    IAdvertisingManager AdManager => field ??= Core.Services.GetRequiredService<IAdvertisingManager>();
    public AdVo ADVo => adVo;
    public Observable<AdModule> OnAdsWatched => onAdsWatched.AsObservable();
    public bool IsAnyAdShowed => adVo.PlacementShowCount.Count > 0;
    /// An advert of this form has been loaded, or could not be: whether there is one may have changed.
    public Observable<AdModule> OnAdRespond => Observable.FromEvent<Action<AdModule, AdActionResultType>, AdModule>(
        static tell => (module, _) => tell(module), handler => AdManager.OnAdRespond += handler, handler => AdManager.OnAdRespond -= handler);

    public bool IsAdAvailable(AdModule adModule, string adPlacement) => AdManager.IsAdModuleByPlacementAvailable(adModule, adPlacement);

    public void ShowAd(AdModule adModule, string adPlacement, Action<AdActionResultType>? callBack = null) =>
        AdManager.TryShowAdByModule(adModule, adPlacement, result =>
        {
            signalBus.Fire(new SignalAdShown(result, adPlacement));
            if (result == AdActionResultType.Success)
                Remember(adModule, adPlacement);
            // Sets every source of music back to what the player wants: the advert may have changed them.
            var sound = hub.SoundService;
            sound.IsMusicEnabled = sound.IsMusicEnabled;
            callBack?.Invoke(result);
        });

    void Remember(AdModule adModule, string adPlacement)
    {
        if (!adVo.PlacementShowCount.TryGetValue(adPlacement, out var dates))
            adVo.PlacementShowCount.Add(adPlacement, dates = []);
        dates.Add(Clock.Now);
        onAdsWatched.OnNext(adModule);
        hub.EventsService.PlayerEvents.CallAdsWatched(Unit.Default);
    }

    public int GetPlacementShowCount(string adPlacement) => adVo.PlacementShowCount.GetValueOrDefault(adPlacement)?.Count ?? 0;

    /// In local time; a show at that very moment does not count, nor one that is still to come: the clock stood ahead.
    public int GetPlacementShowCountSinceDate(string adPlacement, DateTime startDate) =>
        adVo.PlacementShowCount.GetValueOrDefault(adPlacement)?.Count(date => date > startDate && date <= Clock.Now) ?? 0;

    public void SetLoadedData(GameDataVo gameData, bool useDefaultData)
    {
        adVo = gameData.AdVo ??= new();
        // A record may say that there is none.
        adVo.PlacementShowCount ??= [];
    }

    public void Collect(GameDataVo gameData) => gameData.AdVo = adVo;

    public void Reset() => adVo = new();
}
