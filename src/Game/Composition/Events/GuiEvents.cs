using Brakkel.Device;
using R3;

namespace Brakkel.Events;

/// <summary>The events by which the menu's screens ask for something.</summary>
public sealed class GuiEvents
{
    readonly Subject<HapticEventType> onGuiHapticRequired = new();
    readonly Subject<Unit> onBattleButtonPressed = new();

    public Observable<HapticEventType> OnGuiHapticRequired => onGuiHapticRequired.AsObservable();
    public void PlayGuiHaptic(HapticEventType type) => onGuiHapticRequired.OnNext(type);

    public Observable<Unit> OnBattleButtonPressed => onBattleButtonPressed.AsObservable();
    public void PressBattleButton() => onBattleButtonPressed.OnNext(Unit.Default);
}
