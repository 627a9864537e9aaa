namespace Modules.Platform;

/// <summary>Provides the id by which advertisers recognise this device. The player can change or disable it.</summary>
public interface IAdvertisingIdentifier
{
    /// <summary>Passes the id to the callback: immediately if it is known, otherwise possibly later on the main thread.</summary>
    void GetAdvertisingIdentifier(Action<string>? callback, bool isResetCache = false);

    /// <summary>Returns the id. Checks every `delay` milliseconds whether it is available.</summary>
    Task<string> GetAdvertisingIdentifierAsync(int delay, bool isResetCache = false);
}
