using System.Numerics;
using Brakkel.Engine;
using R3;

namespace Brakkel.Events;

/// <summary>The events of touches and of the joystick.</summary>
public sealed class InputEvents
{
    readonly Subject<Unit> doubleClicked = new();
    readonly Subject<Vector2> anyTouch = new();

    public Observable<Unit> DoubleClicked => doubleClicked.AsObservable();
    public void ClickDouble() => doubleClicked.OnNext(Unit.Default);

    /// <summary>Raised in every frame in which the screen is touched.</summary>
    public Observable<Vector2> OnAnyTouch => anyTouch.AsObservable();
    public void AnyTouch(Vector2 touchPosition) => anyTouch.OnNext(touchPosition);

    public event Action<PointerEvent>? OnPointerUp;
    public void PointerUp(PointerEvent data) => OnPointerUp?.Invoke(data);

    public event Action<PointerEvent>? OnPointerDown;
    public void PointerDown(PointerEvent data) => OnPointerDown?.Invoke(data);

    public event Action<PointerEvent>? OnDragBegin;
    public void DragBegin(PointerEvent data) => OnDragBegin?.Invoke(data);

    public event Action<PointerEvent>? OnDrag;
    public void Drag(PointerEvent data) => OnDrag?.Invoke(data);

    public event Action<PointerEvent>? OnDragEnd;
    public void DragEnd(PointerEvent data) => OnDragEnd?.Invoke(data);

    public event Action<Vector2>? OnSwipeJoystick;
    public void SwipeJoystick(Vector2 direction) => OnSwipeJoystick?.Invoke(direction);

    /// <summary>Raised with the new direction, which is zero when the joystick is released.</summary>
    public event Action<Vector2>? OnChangeDirectionJoystick;
    public void ChangeDirectionJoystick(Vector2 direction) => OnChangeDirectionJoystick?.Invoke(direction);

    public event Action? OnDragEndJoystick;
    public void DragEndJoystick() => OnDragEndJoystick?.Invoke();
}
