using Brakkel.Core;
using Modules.AbTests;
using Modules.Platform;

namespace Brakkel.Analytics;

/// Shows what the game tells analytics. Called when the content can be read, before the game starts.
public static class AnalyticsPrinter
{
    public static void Start(Action<string> write)
    {
        Outbox.Written += write;
        // Otherwise most installations are spared their frequent events, and those would seem to be lost.
        InitializationQueueConfiguration.Instance.RemoveBinding(typeof(SamplingService));
    }
}
