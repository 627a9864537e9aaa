using Brakkel.Battle.Levels;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Platform;

/// Measures a new player's machine in two rooms that everybody passes.
public sealed class QualityAutoDetect : IDisposable
{
    const int RoomToDetectFps = 2, MaxMeasureTimeCount = 2;

    readonly CompositeDisposable eventsDisposable = [];
    readonly SerialDisposable updateDisposable = new();
    readonly ILevelService levelService;
    int updatesCount, measureTime;
    double startTime;

    /// Frames a second of one room, and whether it was the last measurement.
    public event Action<float, bool>? OnFpsDataCollected;

    public QualityAutoDetect(IEventsService eventsService, ILevelService levelService)
    {
        this.levelService = levelService;
        eventsDisposable.Add(eventsService.LevelEvents.RoomChanged.Subscribe(_ => Begin()));
        eventsDisposable.Add(eventsService.LevelEvents.RoomFinished.Subscribe(_ => End()));
    }

    /// The tutorial has a room less before it.
    bool IsRoomSuitable => levelService.CurrentLevelData is { LevelNumber: 1, RoomIndex: RoomToDetectFps } or { LevelNumber: 0, RoomIndex: RoomToDetectFps - 1 };

    void Begin()
    {
        if (!IsRoomSuitable)
            return;
        (updatesCount, startTime) = (0, Clock.RealTime);
        updateDisposable.Disposable = Streams.EveryFrame.Subscribe(_ => updatesCount++);
    }

    void End()
    {
        if (!IsRoomSuitable)
            return;
        updateDisposable.Disposable = null;
        bool isLast = ++measureTime >= MaxMeasureTimeCount;
        if (isLast)
            eventsDisposable.Dispose();
        OnFpsDataCollected?.Invoke((float)(updatesCount / (Clock.RealTime - startTime)), isLast);
    }

    public void Dispose()
    {
        eventsDisposable.Dispose();
        updateDisposable.Dispose();
    }
}
