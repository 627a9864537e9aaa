using Brakkel.Battle.Effects;
using R3;

namespace Brakkel.Events;

/// <summary>The events of buffs that picked heroes give to the whole squad.</summary>
public sealed class SquadBuffEvents
{
    readonly Subject<float> onSquadMannaBuff = new();
    readonly Subject<SquadBuffDto> onSquadBuffApplied = new();
    readonly Subject<SquadBuffDto> onSquadBuffLimitReached = new();
    readonly Subject<ArcherSquadBuffDto> onArcherSquadBuffApply = new();
    readonly Subject<ArcherSquadBuffDto> onArcherSquadBuffRemove = new();
    readonly Subject<string> onSquadBuffAddVfx = new();
    readonly Subject<string> onSquadBuffRemoveVfx = new();
    readonly Subject<Unit> onApplyZoneBuff = new();

    public Observable<float> OnSquadMannaBuff => onSquadMannaBuff.AsObservable();
    public void ApplyMannaSquadBuff(float ultimateProgress) => onSquadMannaBuff.OnNext(ultimateProgress);

    public Observable<SquadBuffDto> OnSquadBuffApplied => onSquadBuffApplied.AsObservable();
    public void ApplySquadBuff(SquadBuffDto squadBuffDto) => onSquadBuffApplied.OnNext(squadBuffDto);

    public Observable<SquadBuffDto> OnSquadBuffLimitReached => onSquadBuffLimitReached.AsObservable();
    public void SquadBuffLimitReached(SquadBuffDto squadBuffDto) => onSquadBuffLimitReached.OnNext(squadBuffDto);

    public Observable<ArcherSquadBuffDto> OnArcherSquadBuffApplyDto => onArcherSquadBuffApply.AsObservable();
    public void ApplyArcherSquadBuff(ArcherSquadBuffDto archerSquadBuffDto) => onArcherSquadBuffApply.OnNext(archerSquadBuffDto);

    public Observable<ArcherSquadBuffDto> OnArcherSquadBuffRemoveDto => onArcherSquadBuffRemove.AsObservable();
    public void RemoveArcherSquadBuff(ArcherSquadBuffDto archerSquadBuffDto) => onArcherSquadBuffRemove.OnNext(archerSquadBuffDto);

    public Observable<string> OnSquadBuffAddVfx => onSquadBuffAddVfx.AsObservable();
    public void AddSquadBuffVfx(string vfxId) => onSquadBuffAddVfx.OnNext(vfxId);

    public Observable<string> OnSquadBuffRemoveVfx => onSquadBuffRemoveVfx.AsObservable();
    public void RemoveSquadBuffVfx(string vfxId) => onSquadBuffRemoveVfx.OnNext(vfxId);

    public Observable<Unit> OnApplyZoneBuff => onApplyZoneBuff.AsObservable();
    public void ApplyZoneBuff() => onApplyZoneBuff.OnNext(Unit.Default);
}
