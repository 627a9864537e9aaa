using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Adjust;
using Modules.AmplitudeAnalytics;
using Modules.Analytics;
using Modules.Facebook;
using Modules.Firebase;
using Modules.General.Abstraction;
using Modules.Injection;
using R3;

namespace Brakkel.Analytics;

/// Brings what the game tells about itself to the back-ends that want it.
public sealed class BrakkelAnalyticsService(ServicesHub hub) : IInitializable, IDisposable
{
    DisposableBag subscriptions;
    BrakkelAbTestModel? abTestModel;
    /// What was raised before the modules began to start.
    readonly Queue<Action<IAnalyticsManager>> early = [];
    /// What Facebook has not heard yet: it starts after all others.
    readonly Queue<(string Name, Dictionary<string, string> Parameters)> earlyForFB = [];
    /// In real time.
    double levelStartTime, subLevelStartTime;

    /// The defaults, until the tunable values have come.
    public BrakkelAbTestModel AbTestModel => (abTestModel ??= Core.Services.AbTestService.FindTestData<BrakkelAbTestModel>()) ?? new();

    public void Initialize()
    {
        var events = hub.EventsService.AnalyticsEvent;
        events.CustomEvent.Subscribe(SendCustomEvent).AddTo(ref subscriptions);
        events.CommonEvent.Subscribe(SendCommonEvent).AddTo(ref subscriptions);
    }

    public void Dispose() => subscriptions.Dispose();

    void SendCustomEvent(CustomEventData data)
    {
        // A copy: the record stays as it was raised, and back-ends read theirs on other threads.
        Dictionary<string, string> parameters = new(data.Parameters)
        {
            [CustomEventName.RealtimeSinceStartup] = ((float)Clock.RealTime).ToString(CultureInfo.InvariantCulture),
        };
        if (data.IsNeedSendToAmplitude)
            Send(typeof(AmplitudeAnalyticsServiceImplementor), data.EventName, parameters);
        if (data.IsNeedSendToFirebase)
            Send(typeof(FirebaseAnalyticsServiceImplementor), data.EventName, parameters);
        if (data.IsNeedSendToAdjust)
            Send(typeof(AdjustAnalyticsServiceImplementor), data.EventName, parameters);
        LogEventFB(data.EventName, parameters);
    }

    void Send(Type backEnd, string eventName, Dictionary<string, string> parameters)
    {
        early.Enqueue(manager => manager.SendEvent(backEnd, eventName, parameters));
        if (AnalyticsManager.Instance is not { } manager)
            return;
        while (early.TryDequeue(out var send))
            send(manager);
    }

    void SendCommonEvent(CommonEventData data)
    {
        int level = data.CurrentAbsoluteLevel, room = data.SubLevelIndex + 1;
        switch (data.CommonEventType)
        {
            case CommonEventType.LevelStart:
                levelStartTime = Clock.RealTime;
                CommonEvents.SendLevelStart(level);
                break;
            case CommonEventType.LevelFinish:
                CommonEvents.SendLevelFinish(level, SecondsSince(levelStartTime), data.LevelResult);
                if (level < 20 || level % 10 == 0)
                    Send(typeof(AdjustAnalyticsServiceImplementor), "level_finished", ConvertParamsForFB(data));
                break;
            case CommonEventType.SubLevelStart:
                subLevelStartTime = Clock.RealTime;
                CommonEvents.SendSubLevelStart(level, room);
                break;
            case CommonEventType.SubLevelFinish:
                CommonEvents.SendSubLevelFinish(level, room, SecondsSince(subLevelStartTime), data.LevelResult);
                break;
        }
        LogEventFB(data.CommonEventType.ToString(), ConvertParamsForFB(data));
    }

    static int SecondsSince(double start) => (int)(Clock.RealTime - start);

    void LogEventFB(string eventName, Dictionary<string, string> parameters)
    {
        earlyForFB.Enqueue((eventName, parameters));
        while (ZqFacebookManager.IsInitialized && earlyForFB.TryDequeue(out var data))
            if (AbTestModel.IsFacebookAnalyticsEnabled)
                ZqFacebookManager.LogEventWithoutValue(data.Name, data.Parameters);
    }

    static Dictionary<string, string> ConvertParamsForFB(CommonEventData data) => new()
    {
        ["CurrentAbsoluteLevel"] = data.CurrentAbsoluteLevel.ToString(CultureInfo.InvariantCulture),
        ["SubLevelIndex"] = data.SubLevelIndex.ToString(CultureInfo.InvariantCulture),
        ["LevelResult"] = data.LevelResult.ToString(),
    };
}
