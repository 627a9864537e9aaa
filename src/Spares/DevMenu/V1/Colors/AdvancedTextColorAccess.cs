using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>Reads and writes the colour of texts in the interface.</summary>
public class AdvancedTextColorAccess : SingleColorAccess<Label>
{
    protected override Color Read(Label target) => target.Color;
    protected override void Write(Label target, Color color) => target.Color = color;
}
