using Brakkel.Composition;
using Brakkel.Tools.DevMenu;
using R3;

namespace Brakkel.Battle.Combat;

/// <summary>Uses the ultimate when the mana bar is full and the player presses the button.</summary>
public sealed class UltimateUseButton : UltimateUseHandler
{
    readonly CompositeDisposable disposables = [];

    public UltimateUseButton() =>
        ServicesHub.Instance.EventsService.CharacterUltimateEvents.UltimateUiClicked.Where(_ => IsFull).Subscribe(_ => OnUse?.Invoke()).AddTo(disposables);

    public override UltimateActivationType Type => UltimateActivationType.Button;

    public override void Deinitialize() => disposables.Dispose();
}
