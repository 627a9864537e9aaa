using System.Numerics;

namespace Brakkel.Engine;

/// Between the window's pixels and the spaces of rectangles.
static class Planes
{
    /// A place of the window (pixels from the lower left) in a flat element's space; null when that is seen from its edge.
    public static Vector2? ToLocal(Vector2 position, in Matrix4x4 world, Matrix4x4? toWindow)
    {
        var m = toWindow is { } view ? world * view : world;
        // Where x * column 1 + y * column 2 + column 4 of the matrix, divided by its depth, is the position.
        float a = m.M11 - position.X * m.M14, b = m.M21 - position.X * m.M24, c = position.X * m.M44 - m.M41;
        float d = m.M12 - position.Y * m.M14, e = m.M22 - position.Y * m.M24, f = position.Y * m.M44 - m.M42;
        float area = a * e - b * d;
        return area == 0 ? null : new Vector2((c * e - b * f) / area, (a * f - c * d) / area);
    }

    /// The upright rectangle of the window, in pixels from the upper left, around an element.
    public static Rect InWindow(RectTransform rect, Matrix4x4? toWindow)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var corner in corners)
        {
            var at = new Vector2(corner.X, corner.Y);
            if (toWindow is { } view)
            {
                var seen = Vector4.Transform(corner, view);
                at = new Vector2(seen.X, seen.Y) / seen.W;
            }
            (min, max) = (Vector2.Min(min, at), Vector2.Max(max, at));
        }
        return new(min.X, Application.ScreenSize.Height - max.Y, max.X - min.X, max.Y - min.Y);
    }

    /// From the world to pixels of the window, counted from the lower left, as the main camera sees it; W is the depth.
    public static Matrix4x4? WorldToWindow()
    {
        if (Camera.Main is not { } camera)
            return null;
        var view = camera.View;
        float x = Application.ScreenSize.Width / 2f, y = Application.ScreenSize.Height / 2f;
        return view.View * view.Projection * (Matrix4x4.CreateScale(x, y, 1) * Matrix4x4.CreateTranslation(x, y, 0));
    }
}
