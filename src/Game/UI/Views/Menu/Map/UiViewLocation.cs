using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.UI;

/// A chapter on the map.
public class UiViewLocation : UiView
{
    /// One for each level, in their order.
    [Bound] public List<UiViewMarkerMissionItem> ButtonsLocationMarker = [];
    [Bound] public ButtonsToggleGroup ButtonsToggleGroup = null!;
    /// They cover a chapter that is locked.
    [Bound(Optional = true)] public Image? Clouds;

    public void SetCloudsActive(bool isActive, bool useTween)
    {
        if (!Clouds.Exists())
            return;
        // With the lock that lies on them.
        var clouds = Clouds.SceneObject.GetOrAddComponent<CanvasGroup>();
        if (isActive || !useTween)
        {
            (clouds.Alpha, clouds.SceneObject.IsActive) = (1, isActive);
            return;
        }
        var timings = DataHub.Instance.GameTimings;
        clouds.FadeTo(0, timings.CloudsHideTime).Eased(timings.CloudsHideCurve).TiedTo(clouds).WhenCompleted(() => clouds.SceneObject.IsActive = false);
    }
}
