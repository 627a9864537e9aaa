using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

static class Footing
{
    /// Puts an object on the walkable ground that is nearest to it.
    public static void PutOnGround(this Transform thing)
    {
        if (Walking.Nearest(thing.Position, out var nearest))
            thing.Position = nearest;
    }
}
