using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>
/// Attacks with an inner skill, and gives a buff to one of the other heroes each time. Without a target, it only gives the buff.
/// </summary>
public sealed class BuffAttackSkill : IAttackSkill
{
    IBuff buff = null!;
    IAttackSkill attackSkill = null!;
    /// <summary>The effect that is shown on the attacker when it has given the buff.</summary>
    string activeBuffVfxType = "";

    ICharacterManager characterManager = null!;

    public string Id => "BuffAttackSkill";
    public bool CanRicochet { get; set; }
    public bool CanGoThrough { get; set; }
    public bool CanBeUsedWithoutTarget => true;
    public bool ShouldGroupAttack { get; private set; }

    public static string[] VfxTypes => DataHub.Instance.Vfx.Ids;

    /// <summary>Returns a new skill with its own copy of the inner skill, because that one belongs to a single owner, too.</summary>
    public IAttackSkill Copy() => new BuffAttackSkill { buff = buff, attackSkill = attackSkill.Copy(), activeBuffVfxType = activeBuffVfxType };

    public void Initialize(CharacterInfo? characterInfo, ICharacterManager sender)
    {
        characterManager = sender;
        attackSkill.Initialize(characterInfo, sender);
    }

    public void Dispose() => attackSkill.Dispose();

    public void TryAttack(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName)
    {
        if (enemyCharacterManager is not null || attackSkill.CanBeUsedWithoutTarget)
            attackSkill.TryAttack(enemyCharacterManager, myPosition, targetPosition, damage, isCritical, layer, destroyVfxName);
        if (GetAlliedCharacter() is not { } ally)
            return;
        ally.BuffsHandler.AddBuff(characterManager, buff, isReapply: false, addedBuffCount: 0);
        var root = characterManager.Root.Transform;
        ServicesHub.Instance.VfxService.PlayVFX(activeBuffVfxType, root, root.Position.Flat(), checkAll: true);
    }

    public void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName,
        List<ICharacterManager> group) => throw new NotImplementedException();

    /// <summary>Returns a random other hero, if possible one without the buff, or null when there is no other hero.</summary>
    ICharacterManager? GetAlliedCharacter()
    {
        var others = ServicesHub.Instance.HeroesGroupService.Heroes.FindAll(h => h != characterManager);
        return others.FindAll(h => !h.BuffsHandler.HasBuff(buff.BuffId)).RandomObject() ?? others.RandomObject();
    }
}
