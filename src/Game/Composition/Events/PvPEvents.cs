using R3;

namespace Brakkel.Events;

public sealed class PvPEvents
{
    readonly Subject<bool> duelActiveStateChanged = new();

    public Observable<bool> DuelActiveStateChanged => duelActiveStateChanged.AsObservable();
    public void ChangeDuelActiveState(bool active) => duelActiveStateChanged.OnNext(active);
}
