using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Modules.Injection;
using R3;

namespace Brakkel.Platform;

/// Points in time with a name, kept in the save record: a <see cref="SignalDelayExpired"/> tells when one has passed,
/// the first time right after the start, if that was while the game was closed. Changes are stored with the next save.
public sealed class DelayService : ISetLoadedData, IReset
{
    const float SecondsBetweenChecks = 3;

    readonly SignalBus signalBus;
    readonly Subject<Unit> onDelayServiceInitialized = new();
    readonly Dictionary<string, TimeSpan> longest = [];

    /// The loaded record's own.
    DelayCollectionVo? DelayCollectionVo;

    public DelayService(SignalBus signalBus)
    {
        this.signalBus = signalBus;
        signalBus.Subscribe<SignalServiceInitialized>(Begin);
    }

    /// From then on delays can be read; those that have passed are told next.
    public Observable<Unit> OnDelayServiceInitialized => onDelayServiceInitialized;

    List<DelayVo> Delays => DelayCollectionVo?.DelayVos ?? throw new InvalidOperationException("The save record with the delays has not been loaded yet.");

    void Begin()
    {
        signalBus.Unsubscribe<SignalServiceInitialized>(Begin);
        onDelayServiceInitialized.OnNext(Unit.Default);
        TellExpired();
        Streams.Interval(SecondsBetweenChecks, realTime: true).Subscribe(_ => TellExpired());
    }

    /// Who hears of a delay may add and remove others; what is past already is told too. Only a delay that comes back
    /// under a name already told waits for the next check: one that is always past would hold the game for ever.
    void TellExpired()
    {
        var now = Clock.UtcNow;
        if (DelayCollectionVo is null)
            return;
        foreach (var delay in Delays)
            if (longest.TryGetValue(delay.DelayId, out var length))
                WallClock.AtLatest(ref delay.ExpiredDate, now + length);
        if (!Delays.Exists(d => d.ExpiredDate < now))
            return;
        var known = Delays.ToHashSet();
        var told = new HashSet<string>();
        while (Delays.Find(d => d.ExpiredDate < now && (known.Contains(d) || !told.Contains(d.DelayId))) is { } expired)
        {
            Delays.Remove(expired);
            told.Add(expired.DelayId);
            signalBus.Fire(new SignalDelayExpired(expired));
        }
    }

    /// How long a delay of this name can last, wherever the clock stood when it began. Said by its owner, before the first ones are told.
    public void Limit(string delayId, TimeSpan length) => longest[delayId] = length;

    public void AddDelay(string delayId, DateTime expiredDate) => Delays.Add(new() { DelayId = delayId, ExpiredDate = expiredDate.ToUniversalTime() });
    public void RemoveDelay(string delayId, DateTime expiredDate) => Delays.RemoveAll(d => d.DelayId == delayId && d.ExpiredDate == expiredDate.ToUniversalTime());
    public void RemoveDelay(string delayId) => Delays.RemoveAll(d => d.DelayId == delayId);
    public bool HasDelay(string delayId) => Delays.Exists(d => d.DelayId == delayId);

    /// In UTC, that of the first one of this name; it throws if there is none.
    public DateTime GetExpiredDateForId(string delayId) => GetExpiredDateForIdOrNull(delayId) ?? throw new InvalidOperationException($"There is no delay '{delayId}'.");
    public DateTime? GetExpiredDateForIdOrNull(string delayId) => Delays.Find(d => d.DelayId == delayId)?.ExpiredDate;

    public void SkipDelayTime(string delayId, TimeSpan interval)
    {
        foreach (var delay in Delays)
            if (delay.DelayId == delayId)
                delay.ExpiredDate -= interval;
    }

    /// Older files hold local times.
    public void SetLoadedData(GameDataVo gameData, bool useDefaultData)
    {
        DelayCollectionVo = gameData.DelayCollectionVo ??= new();
        Delays.ForEach(static d => d.ExpiredDate = d.ExpiredDate.ToUniversalTime());
    }

    public void Collect(GameDataVo gameData) => gameData.DelayCollectionVo = DelayCollectionVo;
    public void Reset() => Delays.Clear();
}
