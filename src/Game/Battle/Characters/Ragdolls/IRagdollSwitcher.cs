using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// Lets a dying character fall limply.
public interface IRagdollSwitcher
{
    bool Active { get; }
    /// Whom to push; null without a ragdoll.
    RigidBody? RagdollMainBody { get; }

    void EnableRagdoll();
    void ThrowWeapon(Vector3 addForce);
}
