using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Makes the blocks of a sketched room solid, each according to its kind.</summary>
static class Footing
{
    static readonly string[] floors = ["Floor", "Path", "Bridge"], high = ["Wall", "Rock", "Tree"], low = ["Crate", "Fence", "Bush", "Lantern"];

    /// <summary>Adds the colliders and the walkable ground of the room.</summary>
    public static void Make()
    {
        foreach (var block in Scenery.FindComponents<BlockRenderer>())
        {
            string kind = block.Block.TrimEnd('1', '2', '3');
            bool isFloor = floors.Contains(kind);
            if (!isFloor && !high.Contains(kind) && !low.Contains(kind))
                continue;
            block.SceneObject.Layer = Layers.Number(isFloor ? "MapObject" : high.Contains(kind) ? "HighObstacle" : "LowObstacle");
            float height = high.Contains(kind) ? 2 : 1;
            var box = block.SceneObject.AddComponent<BoxCollider>();
            (box.Center, box.Size) = (new(0, height / 2, 0), new(1, height, kind == "Fence" ? 0.3f : 1));
            if (!isFloor)
                block.SceneObject.AddComponent<NotWalkable>();
        }
        foreach (var root in Scenery.Roots.ToArray())
            if (root.GetComponentInChildren<BlockRenderer>() is not null)
                root.AddComponent<WalkingGround>().Rebuild();
    }
}
