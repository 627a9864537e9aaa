using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.UI;

/// Pushes the joystick as a thumb would, by W, A, S and D or the arrow keys.
public sealed class KeyThumb : Component
{
    Joystick joystick = null!;
    bool isDown;
    /// Where the thumb was put down, in pixels of the window.
    Vector2 middle;

    static InputEvents Events => ServicesHub.Instance.EventsService.InputEvents;

    protected override void WhenCreated() => joystick = this.GetComponent<Joystick>()!;

    protected override void WhenUpdated()
    {
        var way = new Vector2(Held(Key.D, Key.Right) - Held(Key.A, Key.Left), Held(Key.W, Key.Up) - Held(Key.S, Key.Down));
        if (way == Vector2.Zero)
            Release();
        else if (isDown)
            Events.Drag(new() { Position = middle + Vector2.Normalize(way) * joystick.RadiusInWindow });
        else if (!Input.IsButtonHeld(0))
        {
            isDown = true;
            middle = joystick.MiddleInWindow;
            Events.PointerDown(new() { Position = middle });
        }
    }

    protected override void WhenDisabled() => Release();

    /// Where it was put down, so that a short tap is no flick.
    void Release()
    {
        if (!isDown)
            return;
        isDown = false;
        Events.PointerUp(new() { Position = middle });
    }

    static float Held(Key letter, Key arrow) => Input.IsHeld(letter) || Input.IsHeld(arrow) ? 1 : 0;
}
