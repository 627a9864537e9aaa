using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

static class Footing
{
    /// <summary>The shortest hop, in units.</summary>
    const float LeastHop = 0.05f;

    /// <summary>Moves an object to the nearest point on walkable ground, if there is one.</summary>
    public static void PutOnGround(this Transform thing)
    {
        if (Walking.Nearest(thing.Position, out var nearest))
            thing.Position = nearest;
    }

    /// <summary>
    /// Puts a character back on the ground after a push, which may have left it in the water, against a wall or in the air.
    /// It stands there at once, but the player sees it hop.
    /// </summary>
    public static void HopToGround(this ICharacterManager character)
    {
        var root = character.Root.Transform;
        var from = root.Position;
        root.PutOnGround();
        if (Vector3.Distance(from, root.Position) > LeastHop)
            character.SkinHandler.HopFrom(from);
    }
}
