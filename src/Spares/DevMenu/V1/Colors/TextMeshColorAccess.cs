using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>Reads and writes the colour of texts in the 3D world.</summary>
public class TextMeshColorAccess : SingleColorAccess<WorldText>
{
    protected override Color Read(WorldText target) => target.Color;
    protected override void Write(WorldText target, Color color) => target.Color = color;
}
