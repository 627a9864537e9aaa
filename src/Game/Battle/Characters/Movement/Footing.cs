using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

static class Footing
{
    /// <summary>Moves an object to the nearest point on walkable ground, if there is one.</summary>
    public static void PutOnGround(this Transform thing)
    {
        if (Walking.Nearest(thing.Position, out var nearest))
            thing.Position = nearest;
    }
}
