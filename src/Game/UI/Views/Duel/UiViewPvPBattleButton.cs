using Brakkel.Engine;

namespace Brakkel.UI;

/// The way to the duel, on the map.
public class UiViewPvPBattleButton : UiView
{
    [Bound] Label expiredTime = null!;
    [Bound] SceneObject progressTimerContainer = null!;
    [Bound] public Button OpenPvPButton = null!;

    /// Without a time there is no duel.
    public void SetExpirePvPTime(string? text)
    {
        expiredTime.Text = text ?? "";
        progressTimerContainer.IsActive = !string.IsNullOrEmpty(text);
    }
}
