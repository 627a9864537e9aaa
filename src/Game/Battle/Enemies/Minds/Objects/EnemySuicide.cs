using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Lets the object die once it has done its work. Everything that normally follows a death happens here too.</summary>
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
