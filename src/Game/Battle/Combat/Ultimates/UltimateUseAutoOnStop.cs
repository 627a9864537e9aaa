using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Tools.DevMenu;

namespace Brakkel.Battle.Combat;

/// When the player lifts his finger. Who steers on lets it pass.
public sealed class UltimateUseAutoOnStop : UltimateUseHandler
{
    readonly InputEvents input = ServicesHub.Instance.EventsService.InputEvents;

    public UltimateUseAutoOnStop()
    {
        input.OnPointerUp += InputEvents_OnPointerUp;
        input.OnDrag += InputEvents_OnDrag;
    }

    public override UltimateActivationType Type => UltimateActivationType.AutoOnStop;

    void InputEvents_OnPointerUp(PointerEvent pointer)
    {
        if (IsFull)
            OnUse?.Invoke();
    }

    void InputEvents_OnDrag(PointerEvent pointer)
    {
        if (IsFull)
            OnDiscard?.Invoke();
    }

    public override void Deinitialize()
    {
        input.OnPointerUp -= InputEvents_OnPointerUp;
        input.OnDrag -= InputEvents_OnDrag;
    }
}
