namespace Brakkel.UI;

/// <summary>Shows the medals collected towards the next step of the battle pass.</summary>
public sealed class BattlePassProgressBarPresenter(ProgressBarView view)
{
    public void SetVisible(bool isVisible) => view.SceneObject.IsActive = isVisible;

    public void SetMedalCount(int currentMedalCount, int loweMedalCount, int maxMedalCount, int numberStep)
    {
        view.ProgressCounter.Text = $"{currentMedalCount} / {maxMedalCount}";
        view.ProgressSlider.SetRange(loweMedalCount, maxMedalCount);
        view.ProgressSlider.Value = currentMedalCount;
        view.progressRewardSlot.count.Text = $"{numberStep}";
    }
}
