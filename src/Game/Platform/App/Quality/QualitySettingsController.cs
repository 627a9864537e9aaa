using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Modules.Injection;

namespace Brakkel.Platform;

/// Two levels of quality: the player chooses one in the settings, and a slow machine gets the low one by itself.
/// Each container has its own controller; they share what the picture was like at first.
public sealed class QualitySettingsController : IQualitySettingsController, IDisposable
{
    const int Low = 0, High = 1;
    const int HighFrameRate = 60, HighMaxWidth = 1080, LowFrameRate = 30, LowMaxWidth = 720;
    const float FpsThreshold = 15;

    /// Null until the quality is set for the first time in the run.
    static bool? initialShadows;

    readonly SignalBus signalBus;
    readonly IPlayer player;
    readonly ServicesHub hub;
    QualityAutoDetect? autoDetect;

    public QualitySettingsController(SignalBus signalBus, IPlayer player, ServicesHub hub)
    {
        (this.signalBus, this.player, this.hub) = (signalBus, player, hub);
        signalBus.Subscribe<SignalServiceInitialized>(Begin);
    }

    void Begin()
    {
        SetQuality(player.DataVo.Quality);
        if (player.DataVo.QualityDetected)
            return;
        autoDetect = new(hub.EventsService, hub.LevelService);
        autoDetect.OnFpsDataCollected += OnFpsDataCollected;
    }

    public void SetQualityAndSave(int quality)
    {
        SetQuality(quality);
        signalBus.Fire<SignalSaveGame>();
    }

    void SetQuality(int quality)
    {
        if (initialShadows is null)
        {
            initialShadows = DrawingQuality.CastsShadows;
            StaticState.Register(static () => initialShadows = null);
        }
        player.DataVo.Quality = quality;
        if (quality is not (Low or High))
            return;
        bool isHigh = quality == High;
        Application.TargetFrameRate = isHigh ? HighFrameRate : LowFrameRate;
        DrawingQuality.MostPixelsAcross = isHigh ? HighMaxWidth : LowMaxWidth;
        DrawingQuality.CastsShadows = isHigh && initialShadows.Value;
        ChangeLevel(isHigh);
    }

    /// What is built later looks up the player's choice itself.
    void ChangeLevel(bool isHigh)
    {
        if (hub.LevelService.ActiveLevelController is not { } level)
            return;
        foreach (var character in hub.EnemyService.Enemies.Concat(hub.HeroesGroupService.Heroes))
            character.SkinHandler.ToggleFakeShadow(!isHigh);
        level.ToggleGpuHeavyBlocks(isHigh);
    }

    void OnFpsDataCollected(float fps, bool finished)
    {
        if (finished)
        {
            autoDetect!.OnFpsDataCollected -= OnFpsDataCollected;
            player.DataVo.QualityDetected = true;
        }
        if (fps < FpsThreshold)
            SetQuality(Low);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<SignalServiceInitialized>(Begin);
        autoDetect?.Dispose();
    }
}
