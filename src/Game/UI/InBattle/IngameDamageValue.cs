using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// The number that rises from an enemy when it is hit.
public sealed class IngameDamageValue : Component
{
    public SceneObject? Owner { get; set; }
    public void SetValue(SceneObject owner, int value, Vector3 direction) => Owner = owner;
    public void UpdateValue(int additionalDamage) { }
}
