using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Informs subscribers that the device is running out of memory, so that they can free some.</summary>
public static class ZqMemoryWarningManager
{
    static bool initialized;

    public static event Action? OnMemoryWarning;

    public static void Initialize()
    {
        if (initialized)
            return;
        initialized = true;
        StaticState.Register(static () => (initialized, OnMemoryWarning) = (false, null));
    }

    public static void RegisterMemoryWarning(Action action)
    {
        Initialize();
        OnMemoryWarning += action;
    }

    public static void UnregisterMemoryWarning(Action action)
    {
        Initialize();
        OnMemoryWarning -= action;
    }

    /// <summary>Called by devices that report low memory. A desktop doesn't.</summary>
    public static void MemoryWarningCallback() => OnMemoryWarning?.Invoke();
}
