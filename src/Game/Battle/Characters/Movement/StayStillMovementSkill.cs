using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

public sealed class StayStillMovementSkill : IMovementSkill
{
    public void Initialize(Transform transform, ICharacterManager characterManager, float stoppingDistance) { }
    public IMovementSkill Copy() => new StayStillMovementSkill();
    public void SetMovementState(bool isAllowed) { }
    public void SetMovementSpeed(float movementSpeed) { }
    public void Move(Stats stats, Vector3? targetPosition, Action<bool>? blockedAim, ref bool isMoving) => isMoving = false;
    public void Dispose() { }
}
