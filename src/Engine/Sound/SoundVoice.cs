namespace Brakkel.Engine;

/// One take being played. The main thread steers it, whichever thread mixes moves it on.
sealed class SoundVoice(SoundTake take, int priority, double start = 0)
{
    /// Samples before the end of a piece of music in which its next take joins in: there both play the same bar, and nothing clicks.
    const int Seam = SoundClip.Rate / 20;

    double at = start;
    float left = float.NaN, right;

    public int Priority => priority;
    public volatile bool IsOver;

    /// Gains for both ears, and the speed.
    public float Left, Right, Pitch = 1;
    public bool Loops, IsPaused, IsStopping;

    /// Adds its samples to a mix. Gains change evenly within the call, so that nothing clicks.
    public void Play(Span<float> mix, bool isHeard)
    {
        bool isSilent = !isHeard || IsPaused || IsStopping;
        float toLeft = isSilent ? 0 : Left, toRight = isSilent ? 0 : Right;
        if (float.IsNaN(left))
            (left, right) = (toLeft, toRight);
        // A pause begins when the last of the sound has faded.
        if (IsPaused && left == 0 && right == 0)
        {
            IsOver |= IsStopping;
            return;
        }
        int frames = mix.Length / 2;
        float leftStep = (toLeft - left) / frames, rightStep = (toRight - right) / frames;
        var (samples, length, channels) = (take.Samples, take.Length, take.Channels);
        for (int i = 0; i < frames; i++)
        {
            if (at >= length)
            {
                if (!Loops || length == 0)
                {
                    IsOver = true;
                    return;
                }
                at %= length;
                take = take.Next ?? take;
                (samples, length, channels) = (take.Samples, take.Length, take.Channels);
            }
            int now = (int)at, next = now + 1 < length ? now + 1 : Loops ? 0 : now;
            float share = (float)(at - now);
            float one = samples[now * channels], other = samples[now * channels + channels - 1];
            one += (samples[next * channels] - one) * share;
            other += (samples[next * channels + channels - 1] - other) * share;
            if (Loops && take.Next is { } follows && length - at < Seam)
                GoOver(follows, length - at, ref one, ref other);
            mix[2 * i] += one * left / short.MaxValue;
            mix[2 * i + 1] += other * right / short.MaxValue;
            left += leftStep;
            right += rightStep;
            at += Pitch;
        }
        (left, right) = (toLeft, toRight);
        IsOver |= IsStopping;
    }

    static void GoOver(SoundTake follows, double left, ref float one, ref float other)
    {
        int from = Math.Max(follows.Length - (int)Math.Ceiling(left), 0) * follows.Channels;
        float share = 1 - (float)left / Seam;
        one += (follows.Samples[from] - one) * share;
        other += (follows.Samples[from + follows.Channels - 1] - other) * share;
    }
}
