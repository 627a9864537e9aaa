using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The panel on the map that opens the battle pass. It shows the medals collected towards the next step, or a reward to claim.</summary>
public class UiViewBattlePassMainMenuPanel : Component
{
    [Bound] public Button battlePassMainButton = null!;
    [Bound] Label progressCounter = null!;
    [Bound] Slider progressSlider = null!;
    [Bound] SceneObject claimObject = null!, baseState = null!, lockedState = null!;

    public void SetProgress(int currentMedalCount, int maxMedalCount, int minMedalCount)
    {
        (lockedState.IsActive, baseState.IsActive) = (false, true);
        progressSlider.SetRange(minMedalCount, maxMedalCount);
        progressSlider.Value = currentMedalCount;
        progressCounter.Text = $"{currentMedalCount}/{maxMedalCount}";
    }

    /// <summary>Shows a full bar, for when there is no further step.</summary>
    public void SetCompletedState()
    {
        progressSlider.SetRange(0, 1);
        progressSlider.Value = 1;
        progressCounter.Text = "";
    }

    public void ShowClaimButton() => Show(claimObject);
    public void HideClaimButton() => Show(baseState);
    public void ShowLocked() => Show(lockedState);

    void Show(SceneObject state)
    {
        foreach (var one in (ReadOnlySpan<SceneObject>)[baseState, claimObject, lockedState])
            one.IsActive = one == state;
    }
}
