using Brakkel.Engine;

namespace Modules.Tarnlet;

/// Does something whenever a skeleton's animations come to an event of one name.
public class AnimationActionHandler(Skeleton? skeletonGraphic, string eventName)
{
    SkeletonState? heard;

    public event Action? OnEventHappened;

    public virtual void Initialize()
    {
        if (!skeletonGraphic.Exists() || skeletonGraphic.State is null)
        {
            CustomDebug.Log($"Can't start {this} for skeletonGraphic {skeletonGraphic}");
            return;
        }
        heard = skeletonGraphic.State;
        heard.Happened += AnimationState_Event;
    }

    /// Whoever listened to it hears no more either.
    public virtual void Deinitialize()
    {
        if (heard is not null)
            heard.Happened -= AnimationState_Event;
        (heard, OnEventHappened) = (null, null);
    }

    protected virtual void OnMonitorEventHappened() => OnEventHappened?.Invoke();

    protected virtual void AnimationState_Event(ClipEvent happened)
    {
        if (happened.Name == eventName)
            OnMonitorEventHappened();
    }
}
