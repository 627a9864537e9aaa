using System.Numerics;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>Makes the squad run a course until the viewer steers it, with the joystick or with W, A, S and D.</summary>
sealed class Course : Component
{
    /// <summary>The parts of the course: for how many seconds to run in which direction. Without a direction, the squad stands.</summary>
    (float Seconds, Vector2 Way)[] legs = [];
    bool isSteered, isDown;
    float left;
    int next;

    public static void Add(params (float Seconds, Vector2 Way)[] legs)
    {
        var canvas = RectTransform.New("Canvas").SceneObject.AddComponent<Canvas>();
        Steering.Add(canvas.Transform);
        canvas.SceneObject.Add(new Course { legs = legs });
    }

    static InputEvents Events => BattleStage.Hub.EventsService.InputEvents;

    protected override void WhenUpdated()
    {
        var keys = new Vector2(Held(Key.D) - Held(Key.A), Held(Key.W) - Held(Key.S));
        isSteered |= keys != default || Input.IsButtonHeld(0);
        if (!Input.IsButtonHeld(0))
            Push(isSteered ? keys : Run());
    }

    static float Held(Key key) => Input.IsHeld(key) ? 1 : 0;

    Vector2 Run()
    {
        left -= Clock.Delta;
        if (left <= 0 && next < legs.Length)
            left = legs[next++].Seconds;
        return left > 0 && next > 0 ? legs[next - 1].Way : default;
    }

    void Push(Vector2 way)
    {
        if (way != default != isDown)
        {
            isDown = !isDown;
            if (isDown)
                Events.PointerDown(new());
            else
                Events.PointerUp(new());
        }
        if (isDown)
            Events.ChangeDirectionJoystick(way.Length() > 1 ? Vector2.Normalize(way) : way);
    }
}
