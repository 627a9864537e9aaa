using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>An obstacle that alternates between sleeping and attacking. The map can delay its start, so that a row of them forms a wave.</summary>
public sealed class ToggleObstacle : BaseAttackObstacle
{
    /// <summary>The seconds after which the room's map is available.</summary>
    const float SetupDelay = 0.1f;

    static readonly int Sleep = Animator.Id("Sleep"), Attack = Animator.Id("Attack");

    bool attackState;

    protected override void WhenEnabled() => After(SetupDelay, () =>
    {
        float delay = ServicesHub.Instance.LevelService.ActiveLevelController?.CurrentMapData?.GetTile(Transform.Position)?.Parameters is [var first, ..] ? first : 0;
        if (delay > 0)
            After(delay, StartSleeping);
        else
            StartSleeping();
    });

    void StartSleeping()
    {
        RemoveVfx();
        SetAnimationTrigger(Sleep);
        attackState = false;
        StopHitting();
        After(info.sleepTime, StartAttacking);
    }

    void StartAttacking()
    {
        AddVfx();
        SetAnimationTrigger(Attack);
        attackState = true;
        After(info.attackTime, StartSleeping);
        KeepHitting();
    }

    protected override void Activate()
    {
        if (attackState)
            KeepHitting();
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        attackState = false;
    }
}
