using System.Numerics;

namespace Brakkel.Benchmarks;

interface IFray
{
    void Tick();
    /// <summary>Throws all bodies about, in the same way for the same random seed.</summary>
    void Kick(Random luck);
}

/// <summary>What both implementations share: a walled room built of single blocks, and bodies the size of characters.</summary>
static class Fray
{
    public const int Count = 200, Size = 24;
    public const float Step = 0.02f, Radius = 0.4f, Height = 1.6f;

    public static IEnumerable<(Vector3 At, Vector3 Size)> Blocks()
    {
        for (int z = 0; z < Size; z++)
            for (int x = 0; x < Size; x++)
            {
                yield return (new(x + 0.5f, -0.5f, z + 0.5f), Vector3.One);
                if (x is 0 or Size - 1 || z is 0 or Size - 1)
                    yield return (new(x + 0.5f, 2, z + 0.5f), new(1, 4, 1));
            }
    }

    public static Vector3 Place(int body) => new(2.5f + body % 20, 1 + body / 100, 2.5f + body / 20 % 10 * 2);

    public static Vector3 Throw(Random luck) => new(luck.NextSingle() * 8 - 4, luck.NextSingle() * 3, luck.NextSingle() * 8 - 4);
}
