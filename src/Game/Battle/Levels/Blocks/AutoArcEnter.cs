using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Levels;

/// <summary>Makes the squad leave a cleared room by itself when it enters this area.</summary>
public sealed class AutoArcEnter : Component
{
    [Bound] Transform finalPoint = null!;
    Collider col = null!;
    IEventsService eventsService = null!;
    LevelController? levelController;

    protected override void WhenCreated()
    {
        col = SceneObject.GetComponent<Collider>()!;
        eventsService = ServicesHub.Instance.EventsService;
        eventsService.LevelEvents.RoomChanged.Subscribe(level => (col.IsOn, levelController) = (true, level)).AddTo(this);
    }

    protected override void WhenTriggerEntered(Collider other)
    {
        if (other.SceneObject.Layer != LayerManager.PlayerLayer || !col.IsOn || !levelController.Exists() || !levelController.IsLevelCleared)
            return;
        col.IsOn = false;
        eventsService.LevelEvents.AutoLevelFinish(finalPoint.Position);
    }
}
