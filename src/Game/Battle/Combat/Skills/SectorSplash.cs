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

    /// Of those on one layer whom the sphere touches, whoever stands within the sector; `angle` is the whole width of it in degrees.
    /// Tells whether anything was near, struck or not.
    public static bool Strike(ICharacterManager owner, Vector3 centre, float radius, int layer, float angle, int damage, bool isCritical, PushParameters? push)
    {
        var near = spare.TryPop(out var list) ? list : [];
        Physics.OverlapSphere(centre, radius, near, Layers.Mask(layer));
        bool isAnythingNear = near.Count > 0;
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
        return isAnythingNear;
    }
}
