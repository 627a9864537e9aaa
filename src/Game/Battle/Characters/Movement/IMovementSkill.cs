using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// A way of moving. Content's own is a pattern: each enemy moves by a copy. One that was disposed of rests until it is initialised again.
public partial interface IMovementSkill : IDisposable
{
    void Initialize(Transform transform, ICharacterManager characterManager, float stoppingDistance);
    /// A new one with the same settings.
    IMovementSkill Copy();
    void SetMovementState(bool isAllowed);
    void SetMovementSpeed(float movementSpeed);
    /// One step.
    void Move(Stats stats, Vector3? targetPosition, Action<bool>? blockedAim, ref bool isMoving);
}
