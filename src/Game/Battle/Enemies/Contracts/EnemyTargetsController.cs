using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;

namespace Brakkel.Battle.Enemies;

/// Chooses whom an enemy goes for. It only knows the heroes yet.
public sealed class EnemyTargetsController(EnemyMovementController movementController, IAttackController? attackController,
    IRotationController rotationController, ICharacterManager characterManager) : ICharacterComponent
{
    public EnemyMovementController MovementController => movementController;
    public IAttackController? AttackController => attackController;
    public IRotationController RotationController => rotationController;
    public ICharacterManager CharacterManager => characterManager;
    public List<ICharacterManager> Targets { get; } = [];

    public void Enable() { }

    public void SetTargets(List<ICharacterManager> targets)
    {
        Targets.Clear();
        Targets.AddRange(targets);
    }
}
