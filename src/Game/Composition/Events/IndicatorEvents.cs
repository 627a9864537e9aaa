using Brakkel.Engine;
using R3;

namespace Brakkel.Events;

/// <summary>The events of arrows at the edge of the screen, and of other hints that guide the player.</summary>
public sealed class IndicatorEvents
{
    readonly Subject<Unit> onRequestPointToBattle = new();

    public event Action<Transform>? OnRegistered;
    public void Register(Transform target) => OnRegistered?.Invoke(target);

    public event Action<Transform>? OnUnregistered;
    public void Unregister(Transform target) => OnUnregistered?.Invoke(target);

    public event Action? OnCurrencyStreamItemFlightFinish;
    public void CurrencyStreamItemFlightFinish() => OnCurrencyStreamItemFlightFinish?.Invoke();

    public Observable<Unit> OnRequestPointToBattle => onRequestPointToBattle.AsObservable();
    public void RequestPointToBattle() => onRequestPointToBattle.OnNext(Unit.Default);
}
