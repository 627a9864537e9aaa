using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The marker of a level on the map.</summary>
public class UiViewMarkerMissionItem : UiView
{
    static readonly int Complete = Animator.Id("Complete");

    [Bound] Animator completeAnimator = null!;
    [Bound] public UiMissionRewardView RewardView = null!;
    [Bound] public Image ImageComplete = null!, ImageProgress = null!, ImageLock = null!;
    [Bound] public Image ImageBossInProgress = null!, ImageBossLevelNotReached = null!, ImageBossLevelCompleted = null!;
    [Bound] public Transform TrialMissionRoot = null!;
    [Bound] public Label PowerText = null!;
    [Bound(Optional = true)] public UiViewTrialMissionMapCharacter? TrialMissionMapView;

    public void SetComplete()
    {
        bool isNew = !ImageComplete.SceneObject.IsActive;
        ShowState(ImageComplete);
        if (isNew)
            completeAnimator.SetBool(Complete, true);
    }

    public void SetProgress() => ShowState(ImageProgress);
    public void SetLock() => ShowState(ImageLock);

    void ShowState(Image state)
    {
        foreach (var image in (ReadOnlySpan<Image>)[ImageComplete, ImageProgress, ImageLock])
            image.SceneObject.IsActive = image == state;
    }

    public void HideBossMarker() => ShowBoss(null);

    public void ShowBossInProgressMarker()
    {
        ImageProgress.SceneObject.IsActive = false;
        ShowBoss(ImageBossInProgress);
    }

    public void ShowCompletedBoss()
    {
        ImageComplete.SceneObject.IsActive = false;
        ShowBoss(ImageBossLevelCompleted);
    }

    public void ShowNotCompletedLevelBossMarker() => ShowBoss(ImageBossLevelNotReached);

    void ShowBoss(Image? marker)
    {
        foreach (var image in (ReadOnlySpan<Image>)[ImageBossInProgress, ImageBossLevelNotReached, ImageBossLevelCompleted])
            image.SceneObject.IsActive = image == marker;
    }
}
