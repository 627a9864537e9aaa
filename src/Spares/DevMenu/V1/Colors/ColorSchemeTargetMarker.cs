using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>Marks a scene object to be coloured by the colour schemes whose `targetId` equals this `Id`.</summary>
public class ColorSchemeTargetMarker : Component
{
    public Component? Target;
    public int Id;
}
