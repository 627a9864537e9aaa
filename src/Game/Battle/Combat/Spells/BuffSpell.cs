using Brakkel.Battle.Effects;
using Brakkel.Composition;

namespace Brakkel.Battle.Combat;

/// <summary>Gives every hero a status effect.</summary>
public sealed class BuffSpell : SpellBase
{
    IBuff? buff;

    public IBuff? Buff => buff;

    public override void Use()
    {
        PlayVfxOnSquad();
        foreach (var hero in ServicesHub.Instance.HeroesGroupService.Heroes.ToArray())
            hero.BuffsHandler.AddBuff(null, buff!, isReapply: false, addedBuffCount: 0);
    }
}
