using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A reward on a progress bar or a ladder. It glows until it is reached.</summary>
public class UiViewProgressRewardSlot : UiView
{
    [Bound] public Image icon = null!;
    [Bound] public Label count = null!;
    [Bound] public SceneObject Vfx = null!, Checkmark = null!;

    public void SetReached(bool isReached) => (Checkmark.IsActive, Vfx.IsActive) = (isReached, !isReached);
}
