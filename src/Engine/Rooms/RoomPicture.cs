using System.Numerics;

namespace Brakkel.Engine;

/// All still blocks of the room that is shown, welded anew when one came, went or moved, and freed with the room.
/// That takes longer than a frame may, and so another thread does it.
static class RoomPicture
{
    static readonly List<BlockRenderer> blocks = [];
    static bool isStale;
    static long moves;
    static Task<RoomBuilder>? welding;
    static Mesh? ground, water;

    public static void Add(BlockRenderer block)
    {
        if (blocks.Count == 0 && ground is null)
            StaticState.Register(Reset);
        blocks.Add(block);
        isStale = true;
    }

    public static void Remove(BlockRenderer block)
    {
        blocks.Remove(block);
        isStale = true;
        if (blocks.Count == 0)
            Free();
    }

    public static bool IsReady
    {
        get
        {
            Begin();
            return welding is not { IsCompleted: false };
        }
    }

    /// What changes while a room is being welded is seen to afterwards.
    static void Begin()
    {
        if (welding is not null || !HasChanged())
            return;
        var room = new RoomBuilder(blocks);
        welding = Task.Run(room.Weld);
    }

    static bool HasChanged()
    {
        long now = 0;
        for (int i = 0; i < blocks.Count; i++)
            now += blocks[i].Transform.Moves;
        bool hasChanged = blocks.Count > 0 && (isStale || now != moves);
        (isStale, moves) = (false, now);
        return hasChanged;
    }

    /// All blocks ask in every frame; the first speaks for the room.
    public static void Gather(WorldPicture picture, BlockRenderer asking)
    {
        if (asking != blocks[0])
            return;
        Begin();
        if (welding is not null)
            Take(welding, picture.Lighting);
        if (ground is not null)
            picture.Meshes.Add(new() { Mesh = ground, Shadow = ground, Place = Matrix4x4.Identity, IsStill = true });
        if (water is not null)
            picture.Meshes.Add(new() { Mesh = water, Place = Matrix4x4.Identity, IsStill = true, IsWater = true });
    }

    /// Waits, if need be.
    static void Take(Task<RoomBuilder> welded, Lighting lighting)
    {
        Free();
        lighting.Lanterns.Clear();
        var room = welded.GetAwaiter().GetResult();
        (ground, water) = (room.Ground, room.Water);
        if (room.Theme is { } theme)
        {
            // A level may have lit its room already, in its own way.
            if (lighting.Theme != theme)
                theme.Light(lighting);
            EffectBook.Paint(theme.Name);
        }
        lighting.Lanterns.AddRange(room.Lanterns);
    }

    /// What is still being welded will not be seen.
    static void Free()
    {
        ground?.Free();
        water?.Free();
        (ground, water, welding) = (null, null, null);
    }

    static void Reset()
    {
        Free();
        blocks.Clear();
        (isStale, moves) = (false, 0);
    }
}
