using Brakkel.Battle.Characters;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// <summary>Plays an animation of the hero or enemy that the behaviour tree controls.</summary>
public sealed class AnimationSetTrigger : TreeTask
{
    string TriggerName = "";
    bool WaitEndAnimation;
    bool IsWorkOnImmobilized = true;

    IDisposable? wait;
    TreeStatus taskStatus;

    protected override void WhenStarted()
    {
        if (GetComponent<ICharacterManager>() is not { } character)
        {
            Log.Error("AnimationSetTrigger error ICharacterManager not found");
            return;
        }
        taskStatus = TreeStatus.Success;
        if (!IsWorkOnImmobilized && character.MovementController.IsImmobilized)
            return;
        float animationDuration = character.AnimationsController.SetTrigger(TriggerName);
        if (!WaitEndAnimation)
            return;
        taskStatus = TreeStatus.Running;
        wait = Streams.Timer(animationDuration).Subscribe(_ => taskStatus = TreeStatus.Success);
    }

    protected override TreeStatus Tick() => taskStatus;
    protected override void WhenEnded() => wait?.Dispose();
}
