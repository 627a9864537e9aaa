using System.Numerics;

namespace Brakkel.Engine;

/// What one kind of block looks like. Its parts stand around the middle of its cell, on the ground, and face the viewer.
public sealed class Block
{
    internal readonly string Name, File;
    internal readonly Part[] Parts;
    /// How high it closes its cell: lower neighbours join it, higher ones do not.
    internal readonly float Height;
    /// Stands in any of the four directions, and a little lighter or darker each time.
    internal readonly bool Turns;
    internal readonly float Vary;
    internal readonly Vector3 LightAt;
    /// 0 for a block without a lamp.
    internal readonly float LightReach;

    /// How far down it fills its cell: ground reaches below the water, planks do not.
    internal readonly float Depth;

    /// Ground fills the cell below the feet, so it is drawn one higher than its object stands.
    public bool IsGround => Depth < 0;

    /// Drawn below this one, as an exit below its horns.
    internal readonly Block? Below;

    internal Block(string name, BlockFile file, string path, Block? below)
    {
        (Name, File, Height, Turns, Vary, Below) = (name, path, file.Height, file.Turns, file.Vary, below);
        if (file.Light is { } light)
            (LightAt, LightReach) = (Mirror.Place(light.At), light.Reach);
        Parts = [.. Part.Read(file.Parts, "", path, name + ".parts")];
        foreach (var part in Parts)
            if (FillsCell(part))
                Depth = MathF.Min(Depth, part.At.Y - part.Size.Y / 2);
    }

    /// Boxes that are as wide as a cell join those of their neighbours.
    internal static bool FillsCell(Part part) => part is { Shape: PartShape.Box, Size: { X: 1, Z: 1 } };
}
