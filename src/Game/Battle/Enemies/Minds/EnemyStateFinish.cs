using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// A state that an enemy is in until its record says that it is over. The attacks, the walks and the rest are built on it.
public abstract class EnemyStateFinish : EnemyAction
{
    const float SightRadius = 0.2f, SightHeight = 1;
    /// Who does not see his target comes half as near again, but no nearer than this.
    const float MinimumCloserDistance = 2;

    protected BtStateFinish StateFinish = null!;

    protected TreeStatus returnTaskStatus;
    /// Made once: states come and go all the time.
    readonly Action<object> targetReached;
    readonly Action<object, int, bool> attackAnimationLeft;
    CompositeDisposable disposable = [];
    EnemyRadiusChecker? radiusChecker;
    double endTime;

    protected EnemyStateFinish() => (targetReached, attackAnimationLeft) = (OnCharacterTargetReached, OnAttackAnimationExit);

    protected override void WhenStarted()
    {
        returnTaskStatus = TreeStatus.Running;
        switch (StateFinish.State)
        {
            case BehaviourStateFinishType.Time:
                endTime = Clock.Time + (StateFinish.IsRandomTimer ? Luck.Range(StateFinish.RandomPercents.X, StateFinish.RandomPercents.Y) : StateFinish.StateTime);
                break;
            case BehaviourStateFinishType.AnimationFinish:
                CharacterEvents.OnAttackAnimationExit += attackAnimationLeft;
                break;
            case BehaviourStateFinishType.TargetReached:
                CharacterEvents.OnCharacterTargetReached += targetReached;
                break;
            case BehaviourStateFinishType.RadiusEnter:
                radiusChecker = GetComponent<EnemyRadiusChecker>() ?? AddRadiusChecker();
                radiusChecker.OnZoneEntered += Succeed;
                break;
            case BehaviourStateFinishType.CustomEvent:
                disposable = [CharacterEvents.OnCustomFinishState.Where(c => c == Enemy).Subscribe(_ => Succeed())];
                break;
        }
    }

    protected override TreeStatus Tick()
    {
        if (StateFinish.State == BehaviourStateFinishType.Time && Clock.Time >= endTime)
            Succeed();
        else if (StateFinish.State == BehaviourStateFinishType.DistanceRange)
        {
            float distance = (ServicesHub.Instance.HeroesGroupService.AveragePosition - Root.Position).Length();
            returnTaskStatus = distance >= StateFinish.MinimumDistance && distance <= StateFinish.MaximumDistance ? TreeStatus.Success : TreeStatus.Running;
        }
        return returnTaskStatus;
    }

    protected override void WhenEnded()
    {
        CharacterEvents.OnAttackAnimationExit -= attackAnimationLeft;
        CharacterEvents.OnCharacterTargetReached -= targetReached;
        if (radiusChecker.Exists())
            radiusChecker.OnZoneEntered -= Succeed;
        disposable.Dispose();
    }

    EnemyRadiusChecker AddRadiusChecker()
    {
        var checker = SceneObject.AddComponent<EnemyRadiusChecker>();
        checker.Initialize(StateFinish.Radius, StateFinish.CanCheckBehindWalls);
        return checker;
    }

    /// Sets out with a copy of the skill: as near as the state wants it, or as near as the enemy strikes.
    protected void StartMoving(BtStateMovement stateMovement)
    {
        if (StateFinish is { State: BehaviourStateFinishType.TargetReached, OverrideDistance: true })
        {
            MovementController.SetMovementSkill(stateMovement.MovementSkill);
            MovementController.MovementSkill?.Initialize(Root, Enemy, StateFinish.DistanceToTarget);
        }
        else
            MovementController.UpdateMovementSkill(stateMovement.MovementSkill, shouldCheckDistanceToTarget: true);
    }

    void Succeed() => returnTaskStatus = TreeStatus.Success;

    void OnAttackAnimationExit(object sender, int stateHash, bool useAttackSkill)
    {
        if (sender == Enemy)
            Succeed();
    }

    void OnCharacterTargetReached(object sender)
    {
        if (sender != Enemy)
            return;
        if (!StateFinish.ShouldCheckSightTarget || Target is not { } target || Sees(target, out float distance))
        {
            Succeed();
            return;
        }
        returnTaskStatus = TreeStatus.Running;
        MovementController.MovementSkill?.Initialize(Root, Enemy, MathF.Max(distance * 0.5f, MinimumCloserDistance));
    }

    bool Sees(Transform target, out float distance)
    {
        var way = target.Position - Root.Position;
        distance = way.Length();
        return !Physics.SphereCast(Root.Position with { Y = SightHeight }, SightRadius, way, out _, distance, Layers.Mask(LayerManager.HighObstacle, LayerManager.InvisibleWalls));
    }
}
