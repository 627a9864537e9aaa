using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A list of separate triangles (three corners each) that is filled anew in each frame, up to a maximum number.</summary>
public sealed class EffectList(int triangles)
{
    EffectVertex[] corners = new EffectVertex[Math.Min(triangles, 128) * 3];
    int count;

    public ReadOnlySpan<EffectVertex> Corners => corners.AsSpan(0, count);

    internal bool Fits(int more) => count + more <= triangles * 3;

    internal void Clear() => count = 0;

    internal void Add(Vector3 position, Vector3 normal, Vector3 color, float alpha, float glow, float gloss)
    {
        if (count == corners.Length)
            Array.Resize(ref corners, count * 2);
        ref var corner = ref corners[count++];
        corner.Position = position;
        corner.Normal = normal;
        corner.Surface = new(glow, gloss);
        corner.Color = new(Byte(color.X), Byte(color.Y), Byte(color.Z), Byte(alpha));

        static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
    }
}
