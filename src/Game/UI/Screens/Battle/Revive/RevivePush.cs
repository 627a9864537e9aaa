using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.UI;

/// <summary>Pushes enemies away from a revived squad.</summary>
static class RevivePush
{
    const float Radius = 20;

    public static void AwayFrom(Vector3 squad, HeroesData heroes, CharacterEvents events)
    {
        var push = new PushParameters { pushForce = heroes.RevivePushForce, pushTiles = heroes.RevivePushTiles, pushTime = heroes.RevivePushTime, pushForceCurve = Curve.Linear };
        foreach (var collider in Physics.OverlapSphere(squad, Radius, Layers.Mask(LayerManager.Enemy)))
            if (collider.GetComponentInParent<ICharacterManager>() is { } enemy)
                events.DamageCharacter(new(null, enemy, 0, isCritical: false, (collider.Transform.Position - squad).Flat().Normalized(),
                    push, collider.SceneObject, DamageType.None, isImpaled: false));
    }
}
