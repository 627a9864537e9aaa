using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The rooms of a level and the squad's progress through them. Shown when a room has been cleared.</summary>
public class LocationProgressBarContainer : UiViewCanvasGroup
{
    const float FadeTime = 0.5f;

    [Bound] public CollectionLocationProgressBarItem CollectionLocationProgressBarItems = null!;
    /// <summary>The bar that fills with the squad's progress.</summary>
    [Bound] public Image Scrollbar = null!;
    [Bound] public float ShowTime, HideTime;
    [Bound(Optional = true)] public float ProgressAnimationTime = 0.5f;

    public void UpdateRoomChanged(int roomIndex) => CollectionLocationProgressBarItems.GetItems().ForEach(room => room.TryUpdateLocationProgress(roomIndex));
    public void UpdateRoomFinishState(int roomIndex) => CollectionLocationProgressBarItems.GetItems().ForEach(room => room.TrySetFinishedState(roomIndex));

    public Tween FadeIn(Action? callback = null)
    {
        CanvasGroup.Alpha = 0;
        return CanvasGroup.FadeTo(1, FadeTime).InRealTime().Unstoppable().WhenCompleted(() => callback?.Invoke());
    }
}
