namespace Brakkel.Engine;

/// Adds up all that sounds. Whoever has speakers asks it for samples, on any thread; without speakers nobody does,
/// and the sources keep their time all the same.
public sealed class SoundMixer
{
    /// More are not told apart; the least important ones stay silent until there is room again.
    const int MostHeard = 32;

    readonly Lock gate = new();
    /// The most important first.
    readonly List<SoundVoice> voices = new(64);
    readonly Mastering mastering = new();

    /// Set by the one who will ask for samples.
    public bool IsHeard { get; set; }

    /// The highest samples of the last mix, left and right.
    public (float Left, float Right) Peaks { get; private set; }

    internal void Add(SoundVoice voice)
    {
        lock (gate)
        {
            int place = voices.Count;
            while (place > 0 && voices[place - 1].Priority > voice.Priority)
                place--;
            voices.Insert(place, voice);
        }
    }

    /// The next samples for speakers, as loud as other programs are.
    public void Play(Span<float> samples)
    {
        Mix(samples);
        mastering.Raise(samples);
    }

    /// The next samples, left and right taking turns.
    public void Mix(Span<float> samples)
    {
        samples.Clear();
        // The game stands still while nobody can see it, and so do its sounds.
        if (Application.IsInBackground)
            return;
        lock (gate)
        {
            int kept = 0, heard = 0;
            for (int i = 0; i < voices.Count; i++)
            {
                var voice = voices[i];
                voice.Play(samples, isHeard: heard < MostHeard);
                if (!voice.IsPaused)
                    heard++;
                if (!voice.IsOver)
                    voices[kept++] = voice;
            }
            voices.RemoveRange(kept, voices.Count - kept);
        }
        float left = 0, right = 0;
        for (int i = 0; i < samples.Length; i += 2)
        {
            samples[i] = Limit(samples[i]);
            samples[i + 1] = Limit(samples[i + 1]);
            left = Math.Max(left, Math.Abs(samples[i]));
            right = Math.Max(right, Math.Abs(samples[i + 1]));
        }
        Peaks = (left, right);
    }

    /// Untouched up to nine tenths; beyond that it bends and never reaches one.
    static float Limit(float sample)
    {
        const float knee = 0.9f;
        float size = Math.Abs(sample);
        return size <= knee ? sample : MathF.CopySign(knee + (1 - knee) * MathF.Tanh((size - knee) / (1 - knee)), sample);
    }

    internal void Clear()
    {
        lock (gate)
            voices.Clear();
    }
}
