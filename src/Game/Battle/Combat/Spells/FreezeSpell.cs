using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Modules.General;

namespace Brakkel.Battle.Combat;

/// <summary>Freezes all enemies that spells can affect, step by step. Each step adds another layer of ice and slows the enemy down further.</summary>
public sealed class FreezeSpell : SpellBase
{
    IBuff? freezeBuff;
    /// <summary>The number of layers of ice for each enemy.</summary>
    int buffStacks;
    float delayBetweenStacks;
    string buffStacksDescriptor = "stacks count";
    string slowMultiplierDescriptor = "slow multiplier";
    string slowDurationDescriptor = "slow duration";

    public IBuff? FreezeBuff => freezeBuff;
    public int BuffStacks => buffStacks;

    public override void Use()
    {
        PlayVfxOnSquad();
        foreach (var enemy in ServicesHub.Instance.EnemyService.Enemies)
            if (enemy.CharacterInfo is EnemyInfo { ShouldBeIgnoredBySpell: false })
                Freeze(enemy);
    }

    void Freeze(ICharacterManager enemy)
    {
        for (int i = 0; i < buffStacks; i++)
        {
            int applied = i;
            Scheduler.Instance.CallMethodWithDelay(this, () =>
            {
                if (!enemy.IsGone())
                    enemy.BuffsHandler.AddBuff(null, freezeBuff!, isReapply: false, applied);
            }, i * delayBetweenStacks);
        }
    }

    public override void SetRemoteData(SheetRow row)
    {
        buffStacks = row.GetCount(buffStacksDescriptor);
        (freezeBuff as IceFreezeBuff)?.SetParameters(row.GetPercentage(slowMultiplierDescriptor), row.GetAmount(slowDurationDescriptor));
    }
}
