using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The button on the map that opens the duel window.</summary>
public class UiViewPvPBattleButton : UiView
{
    [Bound] Label expiredTime = null!;
    [Bound] SceneObject progressTimerContainer = null!;
    [Bound] public Button OpenPvPButton = null!;

    /// <summary>Shows the remaining time. A null or empty text hides it, because no duel is running or available then.</summary>
    public void SetExpirePvPTime(string? text)
    {
        expiredTime.Text = text ?? "";
        progressTimerContainer.IsActive = !string.IsNullOrEmpty(text);
    }
}
