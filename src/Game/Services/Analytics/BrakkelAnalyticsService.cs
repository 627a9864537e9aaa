using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Adjust;
using Modules.AmplitudeAnalytics;
using Modules.Firebase;
using Modules.General.Abstraction;
using R3;

namespace Brakkel.Analytics;

/// Brings what the game tells about itself to the back-ends that want it.
public sealed class BrakkelAnalyticsService(ServicesHub hub) : IInitializable, IDisposable
{
    DisposableBag subscriptions;
    BrakkelAbTestModel? abTestModel;
    /// In real time.
    double levelStartTime, subLevelStartTime;

    /// The defaults, until the tunable values have come.
    public BrakkelAbTestModel AbTestModel => (abTestModel ??= Core.Services.AbTestService?.GetTestData<BrakkelAbTestModel>()) ?? new();

    static IAnalyticsManager? Manager => AnalyticsManager.Instance;

    public void Initialize()
    {
        var events = hub.EventsService.AnalyticsEvent;
        events.CustomEvent.Subscribe(SendCustomEvent).AddTo(ref subscriptions);
        events.CommonEvent.Subscribe(SendCommonEvent).AddTo(ref subscriptions);
    }

    public void Dispose() => subscriptions.Dispose();

    void SendCustomEvent(CustomEventData data)
    {
        data.Parameters.Add(CustomEventName.RealtimeSinceStartup, ((float)Clock.RealTime).ToString(CultureInfo.InvariantCulture));
        if (data.IsNeedSendToAmplitude)
            Manager?.SendEvent(typeof(AmplitudeAnalyticsServiceImplementor), data.EventName, data.Parameters);
        if (data.IsNeedSendToFirebase)
            Manager?.SendEvent(typeof(FirebaseAnalyticsServiceImplementor), data.EventName, data.Parameters);
        if (data.IsNeedSendToAdjust)
            Manager?.SendEvent(typeof(AdjustAnalyticsServiceImplementor), data.EventName, data.Parameters);
        LogEventFB(data.EventName, data.Parameters);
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
                    Manager?.SendEvent(typeof(AdjustAnalyticsServiceImplementor), "level_finished", ConvertParamsForFB(data));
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
        if (AbTestModel.IsFacebookAnalyticsEnabled)
            ZqFacebookManager.LogEventWithoutValue(eventName, parameters);
    }

    static Dictionary<string, string> ConvertParamsForFB(CommonEventData data) => new()
    {
        ["CurrentAbsoluteLevel"] = data.CurrentAbsoluteLevel.ToString(CultureInfo.InvariantCulture),
        ["SubLevelIndex"] = data.SubLevelIndex.ToString(CultureInfo.InvariantCulture),
        ["LevelResult"] = data.LevelResult.ToString(),
    };
}
