using R3;

namespace Brakkel.Events;

/// <summary>The events of the squad's mana and its use.</summary>
public sealed class CharacterUltimateEvents
{
    readonly Subject<UltimateInfo> ultimateProgressChanged = new();
    readonly Subject<Unit> ultimateUsed = new();
    readonly Subject<Unit> ultimateUiClicked = new();

    public Observable<UltimateInfo> UltimateProgressChanged => ultimateProgressChanged.AsObservable();
    public void ChangeUltimateProgress(UltimateInfo info) => ultimateProgressChanged.OnNext(info);

    public void UseUltimate() => ultimateUsed.OnNext(Unit.Default);

    public Observable<Unit> UltimateUiClicked => ultimateUiClicked.AsObservable();
}
