using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Privacy;

/// Stands in for the statistics that engines keep of their games. Off until the player has been asked.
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
