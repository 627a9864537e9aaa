using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests;

/// The surface and the joystick by which the squad is steered, without the rest of the battle's screen.
public static class Steering
{
    /// Behind all that lies on the canvas later.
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
