using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Events;

/// One hit on one character.
public readonly struct CharacterDamagedInfo(object? sender, ICharacterManager target, int damage, bool isCritical, Vector3 force,
    PushParameters? pushSettings, SceneObject? damageObject, DamageType damageType, bool isImpaled)
{
    /// The projectile, weapon or zone that struck.
    public readonly SceneObject? DamageObject = damageObject;
    /// A character, buff, zone or obstacle; null for what nobody is credited with.
    public object? Sender => sender;
    public ICharacterManager Target => target;
    /// Before the target's own filters.
    public int Damage => damage;
    public bool IsCritical => isCritical;
    /// Where it pushes, and how hard.
    public Vector3 Force => force;
    public PushParameters? PushSettings => pushSettings;
    public DamageType DamageType => damageType;
    /// Pins the target.
    public bool IsImpaled => isImpaled;
}
