using Brakkel.Engine;

namespace Modules.Platform;

/// For those who can give memory back when the device runs short of it.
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

    /// Called by devices that warn; this one does not.
    public static void MemoryWarningCallback() => OnMemoryWarning?.Invoke();
}
