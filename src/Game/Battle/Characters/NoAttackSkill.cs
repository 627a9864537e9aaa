using System.Numerics;
using Brakkel.Battle.Combat;

namespace Brakkel.Battle.Characters;

/// <summary>The attack skill of characters that never attack, such as jars and medkits.</summary>
sealed class NoAttackSkill : IAttackSkill
{
    public string Id => nameof(NoAttackSkill);
    public bool CanRicochet { get; set; }
    public bool CanGoThrough { get; set; }
    public bool CanBeUsedWithoutTarget => false;
    public bool ShouldGroupAttack => false;

    public IAttackSkill Copy() => new NoAttackSkill();
    public void Initialize(CharacterInfo? characterInfo, ICharacterManager sender) { }
    public void TryAttack(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName) { }
    public void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer,
        string destroyVfxName, List<ICharacterManager> group) { }
    public void Dispose() { }
}
