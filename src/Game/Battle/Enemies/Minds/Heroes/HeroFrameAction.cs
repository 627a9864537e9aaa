using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// <summary>The base class for tasks that move the hero in every frame, after all updates.</summary>
public abstract class HeroFrameAction : HeroAction
{
    protected TreeStatus status;

    /// <summary>Subscribes once for the hero's whole life, because its tasks start and end all the time.</summary>
    protected override void WhenLoaded() => Streams.EveryFrame.Where(_ => IsRunning).Subscribe(_ =>
    {
        // Keeps the joystick from steering the hero. Repeated in each frame, because every push gives the hero back to the squad.
        Hero.MovementController.SetMovementState(isAllowed: false, isFreeState: true);
        Act();
    }).AddTo(SceneObject);

    protected override void WhenStarted() => status = TreeStatus.Running;

    protected abstract void Act();

    protected override TreeStatus Tick() => status;
}
