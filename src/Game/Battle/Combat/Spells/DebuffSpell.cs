using Brakkel.Battle.Effects;
using Brakkel.Composition;

namespace Brakkel.Battle.Combat;

/// Gives every enemy a status effect, as if the squad's first hero had done it.
public sealed class DebuffSpell : SpellBase
{
    IBuff? debuff;

    public override void Use()
    {
        var sender = ServicesHub.Instance.HeroesGroupService.Heroes.FirstOrDefault();
        // One that hurts may beat somebody at once.
        foreach (var enemy in ServicesHub.Instance.EnemyService.Enemies.ToArray())
            enemy.BuffsHandler.AddBuff(sender, debuff!, isReapply: false, addedBuffCount: 0);
    }
}
