using Brakkel.Meta;
using R3;

namespace Brakkel.Events;

/// <summary>The events of boosters that are used in a battle.</summary>
public sealed class BoosterEvent
{
    readonly Subject<Unit> shakeCamera = new();
    readonly Subject<string> boosterUse = new();
    readonly Subject<uint> squadBuffUse = new();
    readonly Subject<BoosterCooldownStartedDto> boosterCooldownStarted = new();
    readonly Subject<string> cooldownExpired = new();

    public Observable<Unit> OnShakeCamera => shakeCamera.AsObservable();
    public void ShakeCamera() => shakeCamera.OnNext(Unit.Default);

    public Observable<string> OnBoosterUsed => boosterUse.AsObservable();
    public void UseBooster(string boosterId) => boosterUse.OnNext(boosterId);

    public Observable<uint> OnSquadBuffApplied => squadBuffUse.AsObservable();
    public void UseSquadBuff(uint cardId) => squadBuffUse.OnNext(cardId);

    public Observable<BoosterCooldownStartedDto> OnBoosterStartedCoolDown => boosterCooldownStarted.AsObservable();
    public void StartCooldownBooster(BoosterCooldownStartedDto booster) => boosterCooldownStarted.OnNext(booster);

    public Observable<string> OnBoosterCooldownExpired => cooldownExpired.AsObservable();
    public void CooldownExpired(string removingCooldownBooster) => cooldownExpired.OnNext(removingCooldownBooster);
}
