using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests;

/// <summary>Steers the squad without the battle's screen: with a joystick for the player, or in the player's place.</summary>
public static class Steering
{
    static readonly PointerEvent thumb = new();

    /// <summary>
    /// Pushes the joystick in this direction, or lets go of it when the direction is zero. Presses it anew each time,
    /// because heroes that have just joined must also hear that it is held.
    /// </summary>
    public static void Push(Vector2 direction)
    {
        var input = ServicesHub.Instance.EventsService.InputEvents;
        thumb.Position = new(Application.ScreenSize.Width / 2, Application.ScreenSize.Height * 0.16f);
        if (direction == default)
            input.PointerUp(thumb);
        else
            input.PointerDown(thumb);
        input.ChangeDirectionJoystick(direction);
    }

    /// <summary>Adds the touch surface and the joystick to the canvas, behind everything that is added later.</summary>
    public static VariableJoystick Add(Transform canvas)
    {
        var surface = RectTransform.New("Steering", canvas);
        surface.Fill();
        surface.SceneObject.AddComponent<Image>().Alpha = 0;
        surface.SceneObject.AddComponent<InputManager>();
        surface.SceneObject.AddComponent<GameInputStateHandler>();

        var joystick = Scenery.Instantiate(Screens.Find("joystick")!, canvas).GetComponent<VariableJoystick>()!;
        var place = (RectTransform)joystick.Transform;
        place.AnchorMin = place.AnchorMax = new(0.5f, 0);
        place.AnchoredPosition = new(0, 370);
        return joystick;
    }
}
