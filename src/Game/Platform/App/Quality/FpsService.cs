using System.Globalization;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Meta;
using Modules.Injection;
using R3;

namespace Brakkel.Platform;

/// <summary>Measures the frame rate once a second, and reports that of a room to analytics when the next room begins.</summary>
public sealed class FpsService(IEventsService eventsService, ILevelService levelService, IPlayer player) : IFpsService, IInitializable, IDisposable
{
    const int StoredFpsHistory = 60;

    readonly CompositeDisposable disposable = [];
    /// <summary>The measured values, with the oldest first.</summary>
    readonly Queue<float> framesPerSeconds = new(StoredFpsHistory + 1);
    double startRoomTime;
    DateTime nextDateTime;
    long lastFrameCount;

    public void Initialize()
    {
        disposable.Add(eventsService.LevelEvents.RoomChanged.Subscribe(_ => ReportRoom()));
        disposable.Add(eventsService.LevelEvents.LevelFinished.Subscribe(_ => startRoomTime = 0));
        disposable.Add(eventsService.LevelEvents.LevelStarted.Subscribe(_ => startRoomTime = Clock.RealTime));
        disposable.Add(Streams.EveryFrame.Subscribe(_ => Measure()));
        BeginSecond();
    }

    void BeginSecond() => (nextDateTime, lastFrameCount) = (Clock.UtcNow.AddSeconds(1), Clock.Frame);

    void Measure()
    {
        double late = (Clock.UtcNow - nextDateTime).TotalSeconds;
        if (late < 0)
            return;
        framesPerSeconds.Enqueue((float)((Clock.Frame - lastFrameCount) / (late + 1)));
        if (framesPerSeconds.Count > StoredFpsHistory)
            framesPerSeconds.Dequeue();
        BeginSecond();
    }

    /// <summary>Called when the next room begins. The time of the first room counts from the start of the level.</summary>
    void ReportRoom()
    {
        if (levelService.CurrentLevelData is not { RoomIndex: not 0 } level)
            return;
        int interval = Numbers.Round(Clock.RealTime - startRoomTime);
        startRoomTime = Clock.RealTime;
        string room = Text(level.RoomIndex);
        eventsService.AnalyticsEvent.SendCustomAnalyticsEvent(new(CustomEventName.Fps, new()
        {
            [CustomEventParamsName.RoomIndex] = room,
            [CustomEventParamsName.ChapterNumber] = Text(player.CurrentChapter),
            [CustomEventParamsName.JourneyName] = level.Location.Name,
            [CustomEventParamsName.JourneyAbsoluteIndex] = room,
            [CustomEventParamsName.QualitySettings] = player.DataVo.Quality switch { 0 => "low", 1 => "high", _ => "undefine" },
            [CustomEventParamsName.AvgFps] = Text(GetAvgFps(interval)),
            [CustomEventParamsName.MinFps] = Text(GetMinFps(interval)),
        }));

        static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
    }

    public int GetAvgFps(int secondsInterval) => Of(secondsInterval, Enumerable.Average);
    public int GetMaxFps(int secondsInterval) => Of(secondsInterval, Enumerable.Max);
    public int GetMinFps(int secondsInterval) => Of(secondsInterval, Enumerable.Min);

    int Of(int seconds, Func<IEnumerable<float>, float> statistic) =>
        seconds == 0 || framesPerSeconds.Count == 0 ? -1 : Numbers.Round(statistic(framesPerSeconds.TakeLast(seconds)));

    public void Dispose() => disposable.Dispose();
}
