using Brakkel.Engine;

namespace Brakkel.Tests.Sound;

/// <summary>Records what the speakers would play, frame by frame.</summary>
public sealed class Recording
{
    const int FrameLength = SoundClip.Rate / 60;

    readonly List<float> samples = [];

    public Recording() => Sounds.Mixer.IsHeard = true;

    /// <summary>Runs frames for this many seconds, and returns the recorded samples, left and right in turn.</summary>
    public float[] Run(double seconds, Action<double>? eachFrame = null)
    {
        samples.Clear();
        var frame = new float[FrameLength * 2];
        for (double time = 0; time < seconds; time += 1 / 60.0)
        {
            eachFrame?.Invoke(time);
            GameLoop.Frame();
            Sounds.Mixer.Mix(frame);
            samples.AddRange(frame);
        }
        return [.. samples];
    }

    /// <summary>The mean level in decibels, where 0 is the loudest possible.</summary>
    public static double Level(IEnumerable<float> samples) => 10 * Math.Log10(samples.Average(static s => (double)s * s) + 1e-12);
}
