using Modules.DevMenu.V1;

namespace Brakkel.Gallery;

sealed class TestCanvas : BaseDevContent
{
    public TestCanvas() => AddColorSchemeWidget();
}
