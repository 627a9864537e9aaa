using Brakkel.Composition;

namespace Brakkel.Battle.Combat;

/// <summary>Heals the whole squad.</summary>
public class HealSpell : SpellBase
{
    ApplyType applyType;
    int healthAmount;
    float healthPercentage;
    string vfxOnEachCharacter = "";
    string healthPercentageDescriptor = "heal percentage";

    public int HealthAmount => healthAmount;
    /// <summary>The share of each hero's maximum health that is restored, from 0 to 1. It is 0 when the spell heals a fixed amount.</summary>
    public float HealthPercentage => applyType == ApplyType.Additive ? 0 : healthPercentage;

    public override void Use()
    {
        PlayVfxOnSquad();
        foreach (var hero in ServicesHub.Instance.HeroesGroupService.Heroes)
        {
            int amount = applyType == ApplyType.Additive ? healthAmount : (int)(healthPercentage * hero.StatsHandler.MaxHealth);
            hero.StatsHandler.ChangeHealth(amount, isCritical: false, restore: false, Characters.DamageType.None, IsImpale: false);
            ServicesHub.Instance.VfxService.PlayVFX(vfxOnEachCharacter, hero.SkinHandler.EffectsRoot, checkAll: true);
        }
    }

    public override void SetRemoteData(SheetRow row) => healthPercentage = row.GetChance(healthPercentageDescriptor);
}
