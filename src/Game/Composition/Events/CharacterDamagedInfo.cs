using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Events;

/// <summary>A single hit on one character.</summary>
public readonly struct CharacterDamagedInfo(object? sender, ICharacterManager target, int damage, bool isCritical, Vector3 force,
    PushParameters? pushSettings, SceneObject? damageObject, DamageType damageType, bool isImpaled)
{
    /// <summary>The projectile or trap that hit the target. For other hits, an object of the attacker or of the target itself.</summary>
    public readonly SceneObject? DamageObject = damageObject;
    /// <summary>The character, buff, zone or obstacle that caused the damage, or null when nobody gets the credit for it.</summary>
    public object? Sender => sender;
    public ICharacterManager Target => target;
    /// <summary>The damage before the target's own damage filters change it.</summary>
    public int Damage => damage;
    public bool IsCritical => isCritical;
    /// <summary>The direction of the push, usually with a length of 1. Its strength is in `PushSettings`.</summary>
    public Vector3 Force => force;
    public PushParameters? PushSettings => pushSettings;
    public DamageType DamageType => damageType;
    /// <summary>Whether the target dies impaled on a spear if this hit kills it.</summary>
    public bool IsImpaled => isImpaled;
}
