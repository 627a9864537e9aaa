namespace Brakkel.Engine;

// A component that implements one of these hears of it when the pointer is on its object, or on one below
// that does not listen to the same itself. Scrolling, dragging and pressing each look for their own listener.

public interface IPointerEntered { void WhenPointerEntered(PointerEvent pointer); }
public interface IPointerLeft { void WhenPointerLeft(PointerEvent pointer); }
public interface IPointerDown { void WhenPointerDown(PointerEvent pointer); }
/// Every press gets its release, also when the finger is lifted elsewhere or outside the window.
public interface IPointerUp { void WhenPointerUp(PointerEvent pointer); }
/// Pressed and released on the same object, without dragging another.
public interface IPointerClicked { void WhenPointerClicked(PointerEvent pointer); }

/// The finger is down, and may drag.
public interface IDragAwaited { void WhenDragAwaited(PointerEvent pointer); }
public interface IDragBegun { void WhenDragBegun(PointerEvent pointer); }
/// Only an object with this one can be dragged.
public interface IDragged { void WhenDragged(PointerEvent pointer); }
/// Comes after the release and the click.
public interface IDragEnded { void WhenDragEnded(PointerEvent pointer); }

public interface IScrolled { void WhenScrolled(PointerEvent pointer); }

/// The one control that hears the keyboard.
public interface ISelected
{
    void WhenSelected();
    void WhenDeselected();
}
