using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// Says that something in the scene is coloured by the scheme with this number.
public class ColorSchemeTargetMarker : Component
{
    public Component? Target;
    public int Id;
}
