using System.Numerics;
using Brakkel.Engine;
using Raylib_cs;

namespace Brakkel.Desktop;

/// The effects' triangles on the graphics card: all lists one behind the other, sent at once in each frame.
sealed unsafe class EffectBuffer
{
    const int Room = (EffectPicture.MostTriangles + 200) * 3;
    readonly EffectVertex[] corners = new EffectVertex[Room];
    readonly uint array, buffer;
    int count;

    public EffectBuffer()
    {
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        buffer = Rlgl.LoadVertexBuffer(null, Room * sizeof(EffectVertex), true);
        int offset = 0;
        // In the order of the vertex's members; the numbers are those of the shader.
        Attribute(0, 3, Rlgl.FLOAT, sizeof(Vector3));
        Attribute(2, 3, Rlgl.FLOAT, sizeof(Vector3));
        Attribute(1, 2, Rlgl.FLOAT, sizeof(Vector2));
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, sizeof(Color32));
        Rlgl.DisableVertexArray();

        void Attribute(uint place, int numbers, int type, int size)
        {
            Rlgl.SetVertexAttribute(place, numbers, type, type == Rlgl.UNSIGNED_BYTE, sizeof(EffectVertex), offset);
            Rlgl.EnableVertexAttribute(place);
            offset += size;
        }
    }

    public void Begin() => count = 0;

    /// Tells where in the buffer the list lies. Each begins with a triangle without size, so that it is drawn even if it is empty:
    /// the card's driver compiles for each kind when it is first drawn, and that is to happen while a new world is rehearsed, not amid a battle.
    public Range Take(EffectList list)
    {
        int first = count;
        corners.AsSpan(first, 3).Clear();
        list.Corners.CopyTo(corners.AsSpan(first + 3));
        count += 3 + list.Corners.Length;
        return first..count;
    }

    public void Send()
    {
        fixed (EffectVertex* first = corners)
            Rlgl.UpdateVertexBuffer(buffer, first, count * sizeof(EffectVertex), 0);
    }

    public void Draw(Range part)
    {
        var (first, length) = part.GetOffsetAndLength(count);
        Rlgl.EnableVertexArray(array);
        Rlgl.DrawVertexArray(first, length);
    }
}
