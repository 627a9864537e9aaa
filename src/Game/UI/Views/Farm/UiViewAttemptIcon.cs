using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewAttemptIcon : UiView
{
    /// While the attempt is left.
    [Bound] public SceneObject Active = null!;
}
