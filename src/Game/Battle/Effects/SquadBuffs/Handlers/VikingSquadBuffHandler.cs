using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Gives every hit by which a character damages an enemy a chance to call down a meteor.</summary>
public sealed class VikingSquadBuffHandler : ISquadBuffHandler
{
    readonly IHeroesGroupService heroesGroupService = ServicesHub.Instance.HeroesGroupService;
    VikingSquadBuff? vikingSquadBuff;

    public VikingSquadBuffHandler() => ServicesHub.Instance.EventsService.CharacterEvents.CharacterDamaged.Subscribe(OnEnemyDamaged);

    void OnEnemyDamaged(CharacterDamagedInfo hit)
    {
        if (vikingSquadBuff is null || hit is not { Damage: not 0, Sender: ICharacterManager sender, Target: { IsHero: false, StatsHandler.IsDead: false } })
            return;
        if (Luck.Range(0, 100) >= vikingSquadBuff.PercentToLaunchMeteor)
            return;
        vikingSquadBuff.ProjectileSpell.Initialize();
        if (sender is HeroManager)
            vikingSquadBuff.ProjectileSpell.SpellUsedFromCharacter(sender);
        else
            TryUseBuffFromCharacter(vikingSquadBuff);
    }

    /// <summary>Lets the first living hero call down the meteor, because the hit didn't come from a hero.</summary>
    void TryUseBuffFromCharacter(VikingSquadBuff buff)
    {
        if (heroesGroupService.Heroes.Find(static h => !h.StatsHandler.IsDead) is { } caster)
            buff.ProjectileSpell.SpellUsedFromCharacter(caster);
    }

    public void ApplyBuff(SquadBuffBase entry) => vikingSquadBuff = (VikingSquadBuff)entry;
    public void Reset() => vikingSquadBuff = null;
}
