using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

static class Footing
{
    /// <summary>The duration of a hop in seconds, and the shortest one in units.</summary>
    const float HopTime = 0.2f, LeastHop = 0.05f;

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
        var (root, figure) = (character.Root.Transform, character.SkinHandler.GraphicRoot);
        var from = root.Position;
        root.PutOnGround();
        var way = from - root.Position;
        float length = way.Length();
        if (length < LeastHop)
            return;
        Show(1);
        Tweens.Float(1, 0, HopTime, Show).Eased(Ease.Linear).TiedTo(figure);

        void Show(float left) => figure.Position = figure.Parent!.Position + way * left + Vector3.UnitY * (length * left * (1 - left));
    }
}
