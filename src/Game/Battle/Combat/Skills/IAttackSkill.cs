using System.Numerics;
using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Combat;

public partial interface IAttackSkill : IDisposable
{
    /// Of the kind: skills with the same one count as the same.
    string Id { get; }
    bool CanRicochet { get; set; }
    bool CanGoThrough { get; set; }
    bool CanBeUsedWithoutTarget { get; }
    /// Heroes with this skill attack together, behind a leader.
    bool ShouldGroupAttack { get; }

    /// A new one with the same settings. Content's own is a pattern and never attacks.
    IAttackSkill Copy();
    void Initialize(CharacterInfo? characterInfo, ICharacterManager sender);
    void TryAttack(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName);
    void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName, List<ICharacterManager> group);
}
