using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Privacy;

/// <summary>Replaces the analytics that game engines usually include. Disabled until the question about consent is settled.</summary>
public static class EngineAnalytics
{
    static bool isEnabled;

    public static bool IsEnabled
    {
        get => isEnabled;
        set
        {
            StaticState.Register(static () => isEnabled = false);
            isEnabled = value;
        }
    }

    public static void SendCustomEvent(string name)
    {
        if (isEnabled)
            Outbox.Put("Engine", "CustomEvent", name);
    }
}
