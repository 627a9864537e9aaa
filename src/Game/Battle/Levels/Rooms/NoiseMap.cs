using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>A smooth random pattern on a room's floor, with values from 0 to 1. Blocks that are chosen by it form groups of the same kind.</summary>
public sealed class NoiseMap
{
    readonly Rect bounds;
    readonly float step;
    readonly int nx, ny;
    readonly float[,] noiseMap;

    public NoiseMap(Rect bounds, float step)
    {
        this.bounds = bounds;
        this.step = MathF.Max(step, 1);
        (nx, ny) = ((int)MathF.Ceiling(bounds.Width / this.step), (int)MathF.Ceiling(bounds.Height / this.step));
        noiseMap = new float[nx, ny];
        for (int x = 0; x < nx; x++)
            for (int y = 0; y < ny; y++)
                noiseMap[x, y] = Luck.Value;
    }

    public bool isCorrect(int ix, int iy) => (uint)ix < (uint)nx && (uint)iy < (uint)ny;

    /// <summary>Returns the value at a position in the world, given as x and z. Returns 0 outside the room.</summary>
    public float GetValue(float x, float y)
    {
        float across = (x - bounds.X) / step, ahead = (y - bounds.Y) / step;
        int ix = (int)MathF.Floor(across), iy = (int)MathF.Floor(ahead);
        if (!isCorrect(ix, iy))
            return 0;
        if (!isCorrect(ix + 1, iy + 1))
            return noiseMap[ix, iy];
        return float.Lerp(
            float.Lerp(noiseMap[ix, iy], noiseMap[ix + 1, iy], across - ix),
            float.Lerp(noiseMap[ix, iy + 1], noiseMap[ix + 1, iy + 1], across - ix), ahead - iy);
    }
}
