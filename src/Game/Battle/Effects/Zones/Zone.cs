using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>An area on the floor that acts on the characters in it. It never outlasts its room.</summary>
public abstract class Zone : Component
{
    /// <summary>The seconds until the last particles have disappeared.</summary>
    const float RunOut = 3;
    /// <summary>The seconds in which the zone's other parts shrink to nothing.</summary>
    const float Shrinking = 0.4f;

    protected static IEventsService EventsService => ServicesHub.Instance.EventsService;

    protected void EndWithRoom() => EventsService.LevelEvents.RoomChanged.Subscribe(_ => Scenery.Destroy(SceneObject)).AddTo(this);
    protected void EndWithLevel() => EventsService.LevelEvents.LevelFinished.Subscribe(_ => Scenery.Destroy(SceneObject)).AddTo(this);

    protected void CreateDestroyTimer(float time) => Streams.Timer(time).Subscribe(_ => DestroyZone()).AddTo(this);

    /// <summary>Lets the effect on the first child fade out before the zone is destroyed. The zone acts on nobody during this time.</summary>
    void DestroyZone()
    {
        if (Transform.ChildCount == 0 || Transform[0].SceneObject.GetComponent<EffectPlayer>() is not { } effect)
        {
            Scenery.Destroy(SceneObject);
            return;
        }
        effect.Stop();
        for (int i = 1; i < Transform.ChildCount; i++)
            Transform[i].ScaleTo(0, Shrinking).Eased(Ease.InBack);
        IsOn = false;
        Scenery.Destroy(SceneObject, RunOut);
    }
}
