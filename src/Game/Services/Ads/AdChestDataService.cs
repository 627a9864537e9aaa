using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Modules.Injection;
using R3;

namespace Brakkel.Ads;

/// <summary>Manages the chest that fills with every advert that the player watches to the end.</summary>
public sealed class AdChestDataService(SignalBus signalBus, AdManagerProvider adManagerProvider, IPlayer player) : IInitializable, IReset, ISetLoadedData, IDisposable
{
    readonly Subject<int> onAdViewCounted = new();
    IDisposable? subscription;

    public AdChestVo AdChestVo { get; private set; } = CreateDefaultData();
    /// <summary>Raised with the number of adverts that count towards the next chest.</summary>
    public Observable<int> OnAdViewCounted => onAdViewCounted;

    static AdChestDataInfo Info => DataHub.Instance.ShopData.AdChestDataInfo;

    /// <summary>Counts an advert at once, so that it is saved together with its reward.</summary>
    public void Initialize() => subscription = adManagerProvider.OnAdsWatched.Subscribe(_ => Count());
    public void Dispose() => subscription?.Dispose();

    void Count()
    {
        AdChestVo.CurrentViews++;
        signalBus.Fire<SignalSaveGame>();
        onAdViewCounted.OnNext(AdChestVo.CurrentViews);
    }

    /// <summary>Returns how many adverts a chest costs. Chapters that are missing in the table cost as much as its last one.</summary>
    public int GetRequiredViews()
    {
        var required = Info.chapterToRequiredAdViews;
        return required.TryGetValue(player.CurrentChapter + 1, out int views) ? views : required.Count > 0 ? required[required.Keys.Max()] : int.MaxValue;
    }

    public int GetCurrentViews() => Math.Min(AdChestVo.CurrentViews, GetRequiredViews());
    public bool HasRewardsChest() => AdChestVo.CurrentViews >= GetRequiredViews();

    public string GetChestId() => Info.FirstAdsSlotItemKeysSequence is { Length: > 0 } chests ? chests[AdChestVo.TotalChestsOpen % chests.Length] : Info.AdsSlotItemKey;

    /// <summary>Subtracts the adverts that the chest has cost. From then on, the next chest is on offer.</summary>
    public void CollectAdChestReward()
    {
        AdChestVo.CurrentViews -= GetRequiredViews();
        AdChestVo.TotalChestsOpen++;
        signalBus.Fire<SignalSaveGame>();
    }

    public static AdChestVo CreateDefaultData() => new();

    public void SetLoadedData(GameDataVo gameData, bool useDefaultData)
    {
        if (gameData.AdChestVo is null)
            Log.Warning("AdChestVo is null");
        AdChestVo = gameData.AdChestVo ?? CreateDefaultData();
    }

    public void Collect(GameDataVo gameData) => gameData.AdChestVo = AdChestVo;
    public void Reset() => AdChestVo = CreateDefaultData();
}
