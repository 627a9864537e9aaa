using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// The object has done its work and goes, as anybody goes: what its death brings about, happens.
public sealed class EnemySuicide : EnemyAction
{
    bool shouldDeactivateEffectsRoot;

    protected override void WhenStarted()
    {
        if (shouldDeactivateEffectsRoot)
            Enemy.SkinHandler.EffectsRoot.SceneObject.IsActive = false;
        CharacterEvents.DamageCharacter(new(Enemy, Enemy, Enemy.StatsHandler.Health, isCritical: true, Transform.Position.Flat().Normalized(),
            new PushParameters(), Enemy.Root, DamageType.None, isImpaled: false));
    }
}
