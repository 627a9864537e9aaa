using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Levels;

/// <summary>The area at a gate through which the squad leaves a cleared room. The arrow in the room points to it.</summary>
public sealed class LevelExit : Component
{
    [Bound(Optional = true)] SceneObject? glowVFX;
    Collider trigger = null!;
    LevelEvents levelEvents = null!;

    protected override void WhenCreated()
    {
        levelEvents = ServicesHub.Instance.EventsService.LevelEvents;
        trigger = SceneObject.GetComponent<Collider>()!;
        levelEvents.RoomChanged.Subscribe(OnRoomChanged).AddTo(this);
        levelEvents.RoomFinished.Subscribe(_ => OnRoomFinished()).AddTo(this);
    }

    protected override void WhenEnabled() => SetExitState(false);

    public void OnRoomChanged(LevelController level) => SetExitState(false);
    public void OnRoomFinished() => SetExitState(true);

    public void SetExitState(bool isOpened)
    {
        glowVFX.Switch(isOpened);
        trigger.IsOn = isOpened;
    }

    protected override void WhenTriggerEntered(Collider other)
    {
        if (other.SceneObject.Layer != LayerManager.PlayerLayer || !trigger.IsOn)
            return;
        trigger.IsOn = false;
        levelEvents.ArcEntered();
    }
}
