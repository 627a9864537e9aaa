using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu.V1;

/// Words of the interface.
public class AdvancedTextColorAccess : SingleColorAccess<Label>
{
    protected override Color Read(Label target) => target.Color;
    protected override void Write(Label target, Color color) => target.Color = color;
}
