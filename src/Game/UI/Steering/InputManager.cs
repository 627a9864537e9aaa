using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.UI;

/// The invisible surface behind the battle's screens: what a finger does on it becomes the input events that steer the squad.
/// Whoever has heard of a press also hears of a release.
public sealed class InputManager : Component, IPointerDown, IPointerUp, IDragBegun, IDragged, IDragEnded
{
    /// Touches arrive while it is switched on. Unbound, it is the object's own image.
    [Bound(Optional = true)] Image? inputReceivingObject;
    IEventsService eventsService = null!;
    bool isPointerDown;

    protected override void WhenCreated()
    {
        eventsService = ServicesHub.Instance.EventsService;
        if (!inputReceivingObject.Exists())
            inputReceivingObject = this.GetComponent<Image>();
    }

    public void WhenPointerDown(PointerEvent pointer)
    {
        isPointerDown = true;
        eventsService.InputEvents.PointerDown(pointer);
    }

    public void WhenPointerUp(PointerEvent pointer)
    {
        if (!isPointerDown)
            return;
        isPointerDown = false;
        eventsService.InputEvents.PointerUp(pointer);
    }

    public void WhenDragBegun(PointerEvent pointer)
    {
        if (isPointerDown)
            eventsService.InputEvents.DragBegin(pointer);
    }

    public void WhenDragged(PointerEvent pointer)
    {
        if (isPointerDown)
            eventsService.InputEvents.Drag(pointer);
    }

    public void WhenDragEnded(PointerEvent pointer)
    {
        if (isPointerDown)
            eventsService.InputEvents.DragEnd(pointer);
    }

    /// The finger may have been lifted where the surface does not hear of it.
    protected override void WhenUpdated()
    {
        if (isPointerDown && !Input.IsButtonHeld(0))
            Release();
    }

    public void ChangeInputState(bool canSend)
    {
        if (!inputReceivingObject.Exists())
            return;
        inputReceivingObject.IsOn = canSend;
        if (!canSend && isPointerDown)
            Release();
    }

    /// In place of the finger.
    void Release()
    {
        WhenDragEnded(new());
        WhenPointerUp(new());
    }
}
