using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class UiImageColorAccess : SingleColorAccess<Image>
{
    protected override Color Read(Image target) => target.Color;
    protected override void Write(Image target, Color color) => target.Color = color;
}
