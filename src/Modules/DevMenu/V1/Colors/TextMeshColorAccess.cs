using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// Words that stand in the world.
public class TextMeshColorAccess : SingleColorAccess<WorldText>
{
    protected override Color Read(WorldText target) => target.Color;
    protected override void Write(WorldText target, Color color) => target.Color = color;
}
