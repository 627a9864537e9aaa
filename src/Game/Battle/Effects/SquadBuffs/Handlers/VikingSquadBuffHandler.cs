using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Effects;

/// Hits may call down a meteor.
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

    /// Where no hero has struck, the first who lives calls it down.
    void TryUseBuffFromCharacter(VikingSquadBuff buff)
    {
        if (heroesGroupService.Heroes.Find(static h => !h.StatsHandler.IsDead) is { } caster)
            buff.ProjectileSpell.SpellUsedFromCharacter(caster);
    }

    public void ApplyBuff(SquadBuffBase entry) => vikingSquadBuff = (VikingSquadBuff)entry;
    public void Reset() => vikingSquadBuff = null;
}
