using System.Numerics;

namespace Brakkel.Engine;

/// Loose triangles that are written anew each frame, three corners each. It never grows.
public sealed class EffectList(int triangles)
{
    readonly EffectVertex[] corners = new EffectVertex[triangles * 3];
    int count;

    public ReadOnlySpan<EffectVertex> Corners => corners.AsSpan(0, count);
    public int Capacity => corners.Length;

    internal bool Fits(int more) => count + more <= corners.Length;

    internal void Clear() => count = 0;

    internal void Add(Vector3 position, Vector3 normal, Vector3 color, float alpha, float glow, float gloss)
    {
        ref var corner = ref corners[count++];
        corner.Position = position;
        corner.Normal = normal;
        corner.Surface = new(glow, gloss);
        corner.Color = new(Byte(color.X), Byte(color.Y), Byte(color.Z), Byte(alpha));

        static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
    }
}
