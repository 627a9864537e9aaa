namespace Brakkel.Engine;

/// Sounds are made so quiet that a crowd of them fits. This brings the whole mix up to what other programs play, and lets no peak pass.
sealed class Mastering
{
    /// 8 dB.
    const float Gain = 2.5f;
    /// What would go beyond it turns all down at once, and for about this time in seconds.
    const float Ceiling = 0.8f, Recovery = 0.2f;

    static readonly float forgetting = MathF.Exp(-1 / (Recovery * SoundClip.Rate));

    /// The highest peak, forgotten little by little.
    float loudest;

    /// Left and right taking turns.
    public void Raise(Span<float> samples)
    {
        for (int i = 0; i < samples.Length; i += 2)
        {
            loudest = Math.Max(loudest * forgetting, Gain * Math.Max(Math.Abs(samples[i]), Math.Abs(samples[i + 1])));
            float gain = loudest > Ceiling ? Gain * Ceiling / loudest : Gain;
            samples[i] *= gain;
            samples[i + 1] *= gain;
        }
    }
}
