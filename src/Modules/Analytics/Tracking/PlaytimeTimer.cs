using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Analytics;

/// Adds up, over all runs, how long the game was before the player's eyes. What is left of a step when a run ends is lost.
public sealed class PlaytimeTimer : Component
{
    const string PlaytimeSecondsKey = "analytics.playtime_seconds";
    const int PlaytimeToSaveSeconds = 30, EventSendIntervalSeconds = 300;

    float timer;

    /// Every five minutes, with the minutes so far.
    public event Action<int>? OnPlaytimeShouldBeSent;
    /// While everything is still there, and the preferences will be written.
    public event Action? OnQuit;

    protected override void WhenCreated() => Scenery.KeepAcrossScenes(SceneObject);

    protected override void WhenQuitting() => OnQuit?.Invoke();

    protected override void WhenUpdated()
    {
        // The first frame after the window was minimised lasts as long as that.
        timer += Math.Min(Clock.RealDelta, Clock.LongestFrame);
        if (timer < PlaytimeToSaveSeconds)
            return;
        timer = 0;
        int total = CustomPlayerPrefs.GetInt(PlaytimeSecondsKey) + PlaytimeToSaveSeconds;
        CustomPlayerPrefs.SetInt(PlaytimeSecondsKey, total);
        if (total % EventSendIntervalSeconds == 0)
            OnPlaytimeShouldBeSent?.Invoke(total / 60);
    }
}
