namespace Modules.Adverts;

/// <summary>The durations of simulated full-screen adverts, in seconds.</summary>
public class VideoSettings
{
    public float fullScreenAdDuration = 15;
    public float interstitialCloseButtonDelay = 5;
    public bool shouldUseUnscaledDeltaTime;
}
