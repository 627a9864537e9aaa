using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu.V1;

public class UiImageColorAccess : SingleColorAccess<Image>
{
    protected override Color Read(Image target) => target.Color;
    protected override void Write(Image target, Color color) => target.Color = color;
}
