using System.Numerics;
using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Combat;

public partial interface IAttackSkill : IDisposable
{
    /// <summary>Identifies the kind of skill. Skills with the same ID count as the same skill.</summary>
    string Id { get; }
    bool CanRicochet { get; set; }
    bool CanGoThrough { get; set; }
    bool CanBeUsedWithoutTarget { get; }
    /// <summary>Whether all heroes with this skill attack together, with one of them as their leader.</summary>
    bool ShouldGroupAttack { get; }

    /// <summary>Returns a new skill with the same settings. Each character attacks with its own copy of a skill that is defined in content.</summary>
    IAttackSkill Copy();
    void Initialize(CharacterInfo? characterInfo, ICharacterManager sender);
    void TryAttack(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName);
    void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName, List<ICharacterManager> group);
}
