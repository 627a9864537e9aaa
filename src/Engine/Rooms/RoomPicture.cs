using System.Numerics;

namespace Brakkel.Engine;

/// All still blocks of the room that is shown, welded anew when one came, went or moved, and freed with the room.
static class RoomPicture
{
    static readonly List<BlockRenderer> blocks = [];
    static bool isStale;
    static long moves;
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

    /// All blocks ask in every frame; the first speaks for the room.
    public static void Gather(WorldPicture picture, BlockRenderer asking)
    {
        if (asking != blocks[0])
            return;
        long now = 0;
        for (int i = 0; i < blocks.Count; i++)
            now += blocks[i].Transform.Moves;
        if (isStale || now != moves)
            Weld(picture.Lighting);
        (isStale, moves) = (false, now);
        if (ground is not null)
            picture.Meshes.Add(new() { Mesh = ground, Shadow = ground, Place = Matrix4x4.Identity, IsStill = true });
        if (water is not null)
            picture.Meshes.Add(new() { Mesh = water, Place = Matrix4x4.Identity, IsStill = true, IsWater = true });
    }

    static void Weld(Lighting lighting)
    {
        Free();
        lighting.Lanterns.Clear();
        var room = new RoomBuilder(blocks);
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

    static void Free()
    {
        ground?.Free();
        water?.Free();
        ground = water = null;
    }

    static void Reset()
    {
        Free();
        blocks.Clear();
        (isStale, moves) = (false, 0);
    }
}
