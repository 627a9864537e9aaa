using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The patch of a hero's squad buff.</summary>
public class UiViewSquadBuffIcon : UiView
{
    [Bound] public Image SquadBuffIcon = null!;
    /// <summary>The effect that is visible when the squad already has the buff and can still improve it.</summary>
    [Bound] public SceneObject SquadBuffVfx = null!;
}
