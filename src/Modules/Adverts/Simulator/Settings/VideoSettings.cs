namespace Modules.Adverts;

/// In seconds.
public class VideoSettings
{
    public float fullScreenAdDuration = 15;
    public float interstitialCloseButtonDelay = 5;
    public bool shouldUseUnscaledDeltaTime;
}
