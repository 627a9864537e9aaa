using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewAttemptIcon : UiView
{
    /// <summary>Visible while the attempt is still available.</summary>
    [Bound] public SceneObject Active = null!;
}
