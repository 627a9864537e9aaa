namespace Brakkel.Engine;

/// How much work the picture may be. Whoever knows the machine sets it; the window follows with the next frame.
public static class DrawingQuality
{
    /// Figures and blocks throw shadows. Without them only the soft round ones below figures remain.
    public static bool CastsShadows { get; set; }

    /// Cells of the shadow map along each side.
    public static int ShadowSize { get; set; }

    /// Smooths stairs along edges.
    public static bool SmoothsEdges { get; set; }

    /// Pixels of the world for each of the window along each side: below 1 is faster, 2 is finest. The interface is always sharp.
    public static float RenderScale
    {
        get => Math.Min(renderScale, (float)MostPixelsAcross / Math.Max(1, Math.Min(Application.ScreenSize.Width, Application.ScreenSize.Height)));
        set => renderScale = Math.Clamp(value, 0.25f, 2);
    }
    static float renderScale;

    /// Pixels of the world along the window's shorter side, however large the window is.
    public static int MostPixelsAcross { get; set; }

    static DrawingQuality() => Reset();

    internal static void Reset() => (CastsShadows, ShadowSize, SmoothsEdges, RenderScale, MostPixelsAcross) = (true, 2048, true, 1, int.MaxValue);
}
