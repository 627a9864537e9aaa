namespace Brakkel.Core;

/// <summary>A back-end of a manager that may have several. Started by the manager's base class, <see cref="ServicesInitializer"/>.</summary>
public interface IInitializable
{
    /// <summary>Raised once, on any thread, when the start has succeeded, failed or been skipped.</summary>
    event Action<IInitializable, InitializationStatus>? OnServiceInitialized;

    /// <summary>Whether the back-end is started on a worker thread.</summary>
    bool IsAsyncInitializationEnabled { get; }

    /// <summary>Does what must happen on the caller's thread before a start on a worker thread.</summary>
    void PreInitialize();

    void SetUserConsent(bool isConsentAvailable);
    void Initialize();
}
