using Brakkel.Engine;
using Modules.DevMenu.V1;

namespace Modules.DevMenu;

public class CameraUtilitiesView : WidgetView<CameraUtilitiesModel>
{
    [Bound] UICameraUtilsWidget utilities = null!;

    protected override void Open() => utilities.Init();
}
