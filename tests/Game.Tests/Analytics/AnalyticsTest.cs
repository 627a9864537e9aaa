using Brakkel.Core;
using Brakkel.Engine;
using Modules.Adjust;
using Modules.AmplitudeAnalytics;
using Modules.Analytics;
using Modules.AppsFlyer;
using Modules.Firebase;
using Modules.General.Abstraction;
using Modules.Platform;

namespace Brakkel.Tests;

/// <summary>The base class of tests that start analytics as the start-up queue does, and that see everything that reaches a service.</summary>
public abstract class AnalyticsTest : GameTest
{
    readonly List<string> outbox = [];

    protected AnalyticsTest()
    {
        DataClasses.Register(typeof(AnalyticsManager).Assembly);
        Outbox.Written += outbox.Add;
    }

    protected static IAnalyticsService[] AllBackEnds =>
    [
        new AdjustAnalyticsServiceImplementor(ZqAdjustSettings.Instance),
        new AppsFlyerAnalyticsServiceImplementor(ZqAppsFlyerSettings.GetAppsFlyerSettings()),
        new FirebaseAnalyticsServiceImplementor(ZqFirebaseSettings.Instance),
        new AmplitudeAnalyticsServiceImplementor(AmplitudeSettings.Instance),
    ];

    protected static IAnalyticsManager StartManager()
    {
        Services.CreateServiceSingleton<IAnalyticsManager, AnalyticsManager>(new AnalyticsManager());
        return Services.AnalyticsManager!;
    }

    /// <summary>Starts the processor with these services, and returns what it reports to the queue.</summary>
    protected static InitializationStatus StartProcessor(params IAnalyticsService[] backEnds)
    {
        Services.CreateServiceSingleton<IAnalyticsManagerSettings, AnalyticsManagerSettings>(new AnalyticsManagerSettings { Services = backEnds });
        var processor = new AnalyticsProcessor();
        InitializationStatus? told = null;
        processor.InitializeService(Services.Container, () => Bind(InitializationStatus.Success), (_, status) => Bind(status));
        Frames.Until(() => told is not null);
        return told!.Value;

        void Bind(InitializationStatus status)
        {
            told = status;
            Services.CreateServiceSingleton<IAnalyticsProcessor, AnalyticsProcessor>(processor);
        }
    }

    /// <summary>Returns the sent lines that contain this name, once the worker threads have sent everything.</summary>
    protected string[] Sent(string name)
    {
        Assert.True(SpinWait.SpinUntil(WorkerTask.Finish, 60_000));
        return [.. outbox.ToArray().Where(line => line.Contains(name)).Order(StringComparer.Ordinal)];
    }
}
