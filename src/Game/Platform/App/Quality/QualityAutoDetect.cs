using Brakkel.Battle.Levels;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Platform;

/// Measures a new player's machine in two rooms that everybody passes.
public sealed class QualityAutoDetect : IDisposable
{
    /// The rooms that are measured: this one of the campaign's second level, and the one before it of the first.
    public const int RoomToDetectFps = 2;
    const int MaxMeasureTimeCount = 2;

    readonly CompositeDisposable eventsDisposable = [];
    readonly SerialDisposable updateDisposable = new();
    readonly ILevelService levelService;
    int updatesCount, measureTime;
    double seconds;
    bool wasHidden;

    /// Frames a second of one room, and whether it was the last measurement.
    public event Action<float, bool>? OnFpsDataCollected;

    public QualityAutoDetect(IEventsService eventsService, ILevelService levelService)
    {
        this.levelService = levelService;
        eventsDisposable.Add(eventsService.LevelEvents.RoomChanged.Subscribe(_ => Begin()));
        eventsDisposable.Add(eventsService.LevelEvents.RoomFinished.Subscribe(_ => End()));
    }

    bool IsRoomSuitable => levelService.CurrentLevelData is { LevelNumber: 1, RoomIndex: RoomToDetectFps } or { LevelNumber: 0, RoomIndex: RoomToDetectFps - 1 };

    void Begin()
    {
        if (!IsRoomSuitable)
            return;
        (updatesCount, seconds) = (0, 0);
        updateDisposable.Disposable = Streams.EveryFrame.Subscribe(_ => Count());
    }

    /// A hidden window is drawn slowly or not at all, and the first frame afterwards has lasted as long as that.
    void Count()
    {
        if (!Application.IsInBackground && !wasHidden)
            (updatesCount, seconds) = (updatesCount + 1, seconds + Clock.RealDelta);
        wasHidden = Application.IsInBackground;
    }

    void End()
    {
        if (!IsRoomSuitable)
            return;
        updateDisposable.Disposable = null;
        if (updatesCount == 0)
            return;
        bool isLast = ++measureTime >= MaxMeasureTimeCount;
        if (isLast)
            eventsDisposable.Dispose();
        OnFpsDataCollected?.Invoke((float)(updatesCount / seconds), isLast);
    }

    public void Dispose()
    {
        eventsDisposable.Dispose();
        updateDisposable.Dispose();
    }
}
