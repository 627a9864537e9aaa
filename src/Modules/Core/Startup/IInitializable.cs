namespace Brakkel.Core;

/// A back-end of a manager that may have several, started by its <see cref="ServicesInitializer"/>.
public interface IInitializable
{
    /// Told once, when the start has ended; on any thread.
    event Action<IInitializable, InitializationStatus>? OnServiceInitialized;

    /// Whether it is started on a worker thread.
    bool IsAsyncInitializationEnabled { get; }

    /// What must happen on the caller's thread before an asynchronous start.
    void PreInitialize();

    void SetUserConsent(bool isConsentAvailable);
    void Initialize();
}
