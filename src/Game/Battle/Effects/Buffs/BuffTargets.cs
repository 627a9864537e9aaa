using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// What buffs ask of the characters that they act on.
static class BuffTargets
{
    /// Dead, and not to be hit any more: enemies in their overkill still are.
    public static bool IsGone(this ICharacterManager character) =>
        character is EnemyManager enemy ? enemy.IsEnemyDead || enemy.IsEnemyOverkilledWithOutAnimation : character.StatsHandler.IsDead;

    /// Shows an effect in place of the one that the character has under this name.
    public static void ShowActiveEffect(this ICharacterManager character, string? vfx, Transform root)
    {
        if (string.IsNullOrEmpty(vfx))
            return;
        character.StopActiveEffect(vfx);
        if (ServicesHub.Instance.VfxService.PlayVFX(vfx, root, root.Position, checkAll: true) is { } effect)
            character.AddActiveEffect(vfx, effect);
    }
}
