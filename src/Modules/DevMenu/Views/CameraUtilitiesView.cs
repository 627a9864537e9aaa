using Brakkel.Engine;
using Brakkel.Tools.DevMenu.V1;

namespace Brakkel.Tools.DevMenu;

public class CameraUtilitiesView : WidgetView<CameraUtilitiesModel>
{
    [Bound] UICameraUtilsWidget utilities = null!;

    protected override void Open() => utilities.Init();
}
