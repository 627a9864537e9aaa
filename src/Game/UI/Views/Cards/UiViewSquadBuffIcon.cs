using Brakkel.Engine;

namespace Brakkel.UI;

/// The patch of a hero's squad buff.
public class UiViewSquadBuffIcon : UiView
{
    [Bound] public Image SquadBuffIcon = null!;
    /// While the buff can still grow.
    [Bound] public SceneObject SquadBuffVfx = null!;
}
