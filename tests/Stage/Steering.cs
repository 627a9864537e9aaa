using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests;

/// <summary>The touch surface and the joystick that steer the squad, without the rest of the battle's screen.</summary>
public static class Steering
{
    /// <summary>Adds both to the canvas, behind everything that is added later.</summary>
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
