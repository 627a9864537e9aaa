namespace Modules.Platform;

/// By what advertisers know this device. The player may change it, or have none.
public interface IAdvertisingIdentifier
{
    /// Calls back at once if it is known, and otherwise perhaps later, on the main thread.
    void GetAdvertisingIdentifier(Action<string>? callback, bool isResetCache = false);

    /// Looks every `delay` milliseconds whether the answer is there.
    Task<string> GetAdvertisingIdentifierAsync(int delay, bool isResetCache = false);
}
