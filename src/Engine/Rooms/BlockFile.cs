using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A block as written in a file of `content/Blocks`. `On` names another block that this one is built upon.</summary>
sealed record BlockFile(Part[] Parts, string? On = null, float Height = 0, bool Turns = false, float Vary = 0, BlockFile.Lamp? Light = null)
{
    public sealed record Lamp(Vector3 At, float Reach);
}
