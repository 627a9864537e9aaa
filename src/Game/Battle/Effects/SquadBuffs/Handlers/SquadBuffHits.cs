using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;

namespace Brakkel.Battle.Effects;

/// <summary>Deals damage that comes from a squad buff instead of a character's attack.</summary>
static class SquadBuffHits
{
    public static void Damage(this ICharacterManager target, int damage, object? sender = null, Vector3 force = default, PushParameters? push = null) =>
        ServicesHub.Instance.EventsService.CharacterEvents.DamageCharacter(
            new(sender, target, damage, isCritical: false, force, push, target.Root, DamageType.None, isImpaled: false));
}
