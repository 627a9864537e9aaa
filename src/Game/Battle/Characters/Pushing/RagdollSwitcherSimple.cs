using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// Bodies keep falling by their clips until limbs are wired.
public sealed class RagdollSwitcherSimple : IRagdollSwitcher
{
    public bool Active => false;
    public RigidBody? RagdollMainBody => null;
    public void EnableRagdoll() { }
    public void ThrowWeapon(Vector3 addForce) { }
}
