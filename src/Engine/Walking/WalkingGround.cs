using System.Numerics;

namespace Brakkel.Engine;

/// Makes the walkable mesh of a room out of the active objects below its own: solid colliders whose top is level with
/// this object are the ground, and what is marked <see cref="NotWalkable"/> is cut out. Everything else is ignored,
/// and so is what has a body of its own: a weapon that lies about is no floor.
public sealed class WalkingGround : Component
{
    const float Uneven = 0.25f;

    /// At once, and for the whole room. The former mesh is forgotten.
    public void Rebuild()
    {
        float height = Transform.Position.Y;
        Space.Settle();
        var cells = new HashSet<(int, int)>();
        foreach (var collider in SceneObject.GetComponentsInChildren<Collider>())
            if (!collider.IsTrigger && collider.IsWorking && !collider.Body.Exists() && !IsMarked(collider.Transform))
            {
                var (min, max) = (collider.Min, collider.Max);
                if (MathF.Abs(max.Y - height) <= Uneven)
                    // A cell is ground when its middle is.
                    Each(min, max, 0.5f, cell => cells.Add(cell));
            }
        foreach (var mark in SceneObject.GetComponentsInChildren<NotWalkable>())
        {
            var colliders = mark.GetComponentsInChildren<Collider>();
            if (colliders.Count == 0)
                cells.Remove(((int)MathF.Floor(mark.Transform.Position.X), (int)MathF.Floor(mark.Transform.Position.Z)));
            foreach (var collider in colliders)
            {
                // One that is switched off for now, as a gate's may be, was not followed to its new place.
                if (!collider.IsWorking)
                    collider.Settle();
                var (min, max) = (collider.Min, collider.Max);
                // What only leans over the edge of a cell leaves it free.
                Each(min, max, 0.25f, cell => cells.Remove(cell));
            }
        }
        Walking.Use(new(cells, height), this);
    }

    protected internal override void WhenDisabled() => Walking.Forget(this);

    bool IsMarked(Transform? at)
    {
        for (; at is not null && at != Transform; at = at.Parent)
            if (at.SceneObject.GetComponent<NotWalkable>() is not null)
                return true;
        return false;
    }

    /// The cells that something covers at least up to `inset` from their edges.
    static void Each(Vector3 min, Vector3 max, float inset, Action<(int, int)> act)
    {
        const float hair = 0.001f;
        for (int z = (int)MathF.Ceiling(min.Z + inset - 1 - hair); z + inset <= max.Z + hair; z++)
            for (int x = (int)MathF.Ceiling(min.X + inset - 1 - hair); x + inset <= max.X + hair; x++)
                act((x, z));
    }
}
