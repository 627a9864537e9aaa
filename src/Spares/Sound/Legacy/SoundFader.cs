namespace Modules.Sound.Legacy;

/// <summary>A volume factor that changes evenly to 0 or 1.</summary>
public sealed class SoundFader
{
    float fadeDuration, initialValue = 1, targetValue = 1;

    /// <summary>The seconds since the fade began. The owner of the fader must update them.</summary>
    public float Elapsed { get; set; }
    public bool IsFading => Elapsed < fadeDuration;
    public float Fade => Math.Clamp(fadeDuration <= 0 ? targetValue : float.Lerp(initialValue, targetValue, Math.Clamp(Elapsed / fadeDuration, 0, 1)), 0, 1);

    public void FadeIn(float time) => Begin(time, from: 0, to: 1);
    public void FadeOut(float time) => Begin(time, from: 1, to: 0);
    public void Reset() => (fadeDuration, initialValue, targetValue, Elapsed) = (0, 1, 1, 0);

    /// <summary>Begins a fade. If another fade is still running, the new one starts from the current value of the old one.</summary>
    void Begin(float time, float from, float to) => (initialValue, fadeDuration, targetValue, Elapsed) = (IsFading ? Fade : from, time, to, 0);
}
