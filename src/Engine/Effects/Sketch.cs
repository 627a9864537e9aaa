using System.Numerics;

namespace Brakkel.Engine;

/// <summary>Plain lines and dots in the world for developers. They must be drawn again for every picture.</summary>
public sealed class Sketch(EffectPicture picture)
{
    const float LineWidth = 0.05f;

    readonly record struct Mark(Vector3 From, Vector3 To, float Width, Color Color);
    readonly List<Mark> marks = [];

    /// <summary>Whether components should draw their lines. This is false in a game; a developer's tool turns it on for its scene.</summary>
    public static bool IsShown
    {
        get => isShown;
        set
        {
            isShown = value;
            StaticState.Register(Hide);
        }
    }
    static bool isShown;
    static void Hide() => isShown = false;

    public void Line(Vector3 from, Vector3 to, Color color) => Add(new(from, to, LineWidth, color));

    public void Ball(Vector3 centre, float radius, Color color) => Add(new(centre, centre, 2 * radius, color));

    public void Cube(Vector3 centre, float edge, Color color)
    {
        var half = new Vector3(0, edge / 2, 0);
        Add(new(centre - half, centre + half, edge, color));
    }

    /// <summary>Draws the edges of a box.</summary>
    public void Box(Vector3 centre, Vector3 size, Color color)
    {
        for (int axis = 0; axis < 3; axis++)
            for (int corner = 0; corner < 4; corner++)
            {
                var from = -size / 2;
                if ((corner & 1) != 0)
                    from[(axis + 1) % 3] *= -1;
                if ((corner & 2) != 0)
                    from[(axis + 2) % 3] *= -1;
                var to = from;
                to[axis] *= -1;
                Line(centre + from, centre + to, color);
            }
    }

    void Add(Mark mark) => marks.Add(mark);

    internal bool IsEmpty => marks.Count == 0;
    internal void Clear() => marks.Clear();

    internal void Cut()
    {
        foreach (var mark in marks)
        {
            var list = mark.Color.A < 1 ? picture.Glass : picture.Solids;
            if (mark.From == mark.To)
                CutBall(list, mark);
            else if (picture.Fits(list, 6))
                CutLine(list, mark);
        }
    }

    void CutLine(EffectList list, in Mark mark)
    {
        var across = Vector3.Cross(mark.To - mark.From, picture.Eye);
        var side = across.Normalized() * (mark.Width / 2);
        var (ink, color) = (new Ink(mark.Color.A, 1, 0), mark.Color.Rgb);
        EffectPicture.Quad(list, (mark.From - side, color), (mark.To - side, color), (mark.To + side, color), (mark.From + side, color), picture.Eye, ink, ink);
    }

    void CutBall(EffectList list, in Mark mark)
    {
        float radius = mark.Width / 2;
        int parts = radius < 0.15f ? 6 : 18;
        if (!picture.Fits(list, parts * 3))
            return;
        var last = picture.Right * radius;
        for (int i = 1; i <= parts; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / parts);
            var next = (picture.Right * cos + picture.Up * sin) * radius;
            foreach (var corner in (ReadOnlySpan<Vector3>)[default, last, next])
                list.Add(mark.From + corner, picture.Eye, mark.Color.Rgb, mark.Color.A, 1, 0);
            last = next;
        }
    }
}
