using Brakkel.Engine;

namespace Modules.Tarnlet;

/// <summary>Raises an event whenever an animation of the skeleton reaches a clip event with a certain name.</summary>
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

    /// <summary>Stops listening to the skeleton and removes all subscribers of <see cref="OnEventHappened"/>.</summary>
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
