using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A movement from peak to peak that returns to its start. The peaks are regular for a punch and random for a shake.</summary>
sealed class SwingPath
{
    /// <summary>The offsets at the peaks. The first and the last one are zero.</summary>
    readonly Vector3[] peaks;

    SwingPath(Vector3[] peaks) => this.peaks = peaks;

    static Vector3[] Room(float seconds, int vibrato) => new Vector3[Math.Max(2, (int)(vibrato * seconds)) + 2];

    public static SwingPath Punch(Vector3 by, float seconds, int vibrato, float elasticity)
    {
        var peaks = Room(seconds, vibrato);
        int last = peaks.Length - 1;
        for (int i = 1; i < last; i++)
            peaks[i] = by * ((1 - (i - 1f) / (last - 1)) * (i % 2 == 1 ? 1 : -elasticity));
        return new(peaks);
    }

    public static SwingPath Shake(Vector3 strength, float seconds, int vibrato, float randomness, bool fades)
    {
        var peaks = Room(seconds, vibrato);
        int last = peaks.Length - 1;
        float angle = Chance(180);
        for (int i = 1; i < last; i++)
        {
            float size = fades ? 1 - (i - 1f) / (last - 1) : 1;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            peaks[i] = new Vector3(cos, sin, MathF.Sin((angle + Chance(randomness)) * MathF.PI / 180)) * strength * size;
            angle += 180 + Chance(randomness);
        }
        return new(peaks);
    }

    static float Chance(float most) => Tweens.Lots.Range(-most, most);

    /// <summary>Returns the offset at a share of the time. The movement is fast between the peaks and slow around them.</summary>
    public Vector3 At(float share)
    {
        float place = Math.Clamp(share, 0, 1) * (peaks.Length - 1);
        int i = Math.Min((int)place, peaks.Length - 2);
        return Vector3.Lerp(peaks[i], peaks[i + 1], Ease.InOutSine.At(place - i));
    }
}
