using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Effects;

/// Something on the ground of a room that acts on those who stand in it. It never outlives its room.
public abstract class Zone : Component
{
    /// Seconds for its last particles.
    const float RunOut = 3;
    /// For its figure.
    const float Shrinking = 0.4f;

    protected static IEventsService EventsService => ServicesHub.Instance.EventsService;

    protected void EndWithRoom() => EventsService.LevelEvents.RoomChanged.Subscribe(_ => Scenery.Destroy(SceneObject)).AddTo(this);
    protected void EndWithLevel() => EventsService.LevelEvents.LevelFinished.Subscribe(_ => Scenery.Destroy(SceneObject)).AddTo(this);

    protected void CreateDestroyTimer(float time) => Streams.Timer(time).Subscribe(_ => DestroyZone()).AddTo(this);

    /// What its first child plays runs out. It acts on nobody meanwhile.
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
