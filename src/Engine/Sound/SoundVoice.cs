namespace Brakkel.Engine;

/// One take being played. The main thread steers it, whichever thread mixes moves it on.
sealed class SoundVoice(SoundTake take, int priority, double start = 0)
{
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
        int frames = mix.Length / 2, length = take.Length, channels = take.Channels;
        float leftStep = (toLeft - left) / frames, rightStep = (toRight - right) / frames;
        var samples = take.Samples;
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
            }
            int now = (int)at, next = now + 1 < length ? now + 1 : Loops ? 0 : now;
            float share = (float)(at - now);
            float one = samples[now * channels], other = samples[now * channels + channels - 1];
            one += (samples[next * channels] - one) * share;
            other += (samples[next * channels + channels - 1] - other) * share;
            mix[2 * i] += one * left / short.MaxValue;
            mix[2 * i + 1] += other * right / short.MaxValue;
            left += leftStep;
            right += rightStep;
            at += Pitch;
        }
        (left, right) = (toLeft, toRight);
        IsOver |= IsStopping;
    }
}
