using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// Chooses whom an enemy with a mind of its own goes for: the nearest hero. The enemy service asks it to look again from time to time.
public sealed class EnemyTargetsController(EnemyMovementController movementController, IAttackController attackController,
    IRotationController rotationController, ICharacterManager characterManager) : ICharacterComponent
{
    readonly KdTree<Transform> targetsList = new(just2D: false);
    Transform? target;
    bool hasNobody;

    /// Null when there has been nobody, or he is gone.
    public Transform? Target => target.Exists() ? target : null;

    static List<ICharacterManager> Squad => ServicesHub.Instance.HeroesGroupService.Heroes;

    public void Enable()
    {
        var (events, root) = (ServicesHub.Instance.EventsService.CharacterEvents, characterManager.Root);
        events.CharacterDied.Subscribe(OnCharacterDied).AddTo(root);
        // The whole squad, not only those who came.
        events.OnSpawnSquad.Subscribe(_ => SetTargets(Squad)).AddTo(root);
        events.CharacterHPRestore.Subscribe(_ =>
        {
            SetTargets(Squad);
            if (!characterManager.StatsHandler.IsDead)
                FreezeStates(isMoving: true, isAttacking: true);
        }).AddTo(root);
    }

    public void SetTargets(List<ICharacterManager> targets)
    {
        targetsList.Clear();
        foreach (var hero in targets)
            targetsList.Add(hero.Root.Transform);
        UpdateTarget(forceAssignment: true);
    }

    /// Without force, only what already has a target gets the new one: an enemy that rests goes on resting.
    public void UpdateTarget(bool forceAssignment)
    {
        if (GetNearestHero() is not { } nearest)
        {
            hasNobody = true;
            FreezeStates(isMoving: false, isAttacking: false);
            return;
        }
        if (hasNobody && !characterManager.StatsHandler.IsDead)
            FreezeStates(isMoving: true, isAttacking: true);
        hasNobody = false;
        if (nearest == target)
            return;
        target = nearest;
        if (forceAssignment || attackController.HasTarget)
            attackController.SetAttackTarget(target);
        if (forceAssignment || movementController.Target.Exists())
            movementController.ChangeDestinationTarget(target);
        if (forceAssignment || rotationController.Target.Exists())
            rotationController.UpdateRotation(target);
    }

    public Transform? GetNearestHero()
    {
        targetsList.UpdatePositions();
        return targetsList.FindClosest(characterManager.Root.Transform.Position);
    }

    public void FreezeStates(bool isMoving, bool isAttacking)
    {
        movementController.SetMovementState(isMoving, isFreeState: false);
        attackController.SetAttackState(isAttacking);
    }

    void OnCharacterDied(ICharacterManager character)
    {
        if (character == characterManager)
        {
            FreezeStates(isMoving: false, isAttacking: false);
            return;
        }
        if (!character.IsHero)
            return;
        var fallen = character.Root.Transform;
        targetsList.RemoveAll(t => t == fallen);
        if (fallen == target)
            UpdateTarget(forceAssignment: true);
    }
}
