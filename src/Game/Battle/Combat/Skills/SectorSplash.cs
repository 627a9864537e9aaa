using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// Strikes everybody around a point who stands before the attacker.
public static class SectorSplash
{
    /// Lists that nobody uses now. One is not enough: a blow may kill somebody who blows up, and strikes in his turn.
    static readonly Stack<List<Collider>> spare = [];

    /// Whom a sphere touches on one layer: for one strike.
    public static List<Collider> Near(Vector3 centre, float radius, int layer)
    {
        var near = spare.TryPop(out var list) ? list : [];
        Physics.OverlapSphere(centre, radius, near, Layers.Mask(layer));
        return near;
    }

    /// Of those near, whoever stands within the sector; `angle` is the whole width of it in degrees. Takes the list back.
    public static void Strike(ICharacterManager owner, Vector3 centre, float angle, List<Collider> near, int damage, bool isCritical, PushParameters? push)
    {
        var events = ServicesHub.Instance.EventsService.CharacterEvents;
        var forward = owner.Root.Transform.Forward.Flat();
        foreach (var collider in near)
        {
            var way = (collider.Transform.Position - centre).Flat();
            // Not everything that can be touched is somebody.
            if (Angles.Between(forward, way) < angle * 0.5f && collider.GetComponentInParent<ICharacterManager>() is { } target)
                events.DamageCharacter(new(owner, target, damage, isCritical, way.Normalized(), push, collider.SceneObject, DamageType.None, isImpaled: false));
        }
        near.Clear();
        spare.Push(near);
    }
}
