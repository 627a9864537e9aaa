using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;

namespace Brakkel.Battle.Enemies;

/// <summary>Hits all characters close to a charging enemy that are in front of it.</summary>
public sealed class BullRamAttackSkill : IAttackSkill
{
    /// <summary>The full angle of the sector that is hit, in degrees.</summary>
    float splashAngle;
    float attackCheckRange;
    PushParameters? pushParameters;

    ICharacterManager characterManager = null!;

    /// <summary>How hit characters are pushed. Also applies to characters that the enemy's body collides with.</summary>
    public PushParameters? PushParameters => pushParameters;

    public string Id => "BullRamAttackSkill";
    public bool CanRicochet { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool CanGoThrough { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool CanBeUsedWithoutTarget => false;
    public bool ShouldGroupAttack => false;

    public IAttackSkill Copy() => (BullRamAttackSkill)MemberwiseClone();
    public void Initialize(CharacterInfo? characterInfo, ICharacterManager sender) => characterManager = sender;
    public void Dispose() { }

    public void TryAttack(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName)
    {
        var centre = characterManager.SkinHandler.CharacterCenter.Position;
        SectorSplash.Strike(characterManager, centre, attackCheckRange, layer, splashAngle, damage, isCritical, pushParameters);
    }

    public void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName,
        List<ICharacterManager> group) => throw new NotImplementedException();
}
