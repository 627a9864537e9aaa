using Brakkel.Core;

namespace Modules.General.Abstraction;

/// A service of the start-up queue that has something to do before others may use it.
public interface IInitializableService
{
    /// Calls one of the two when it has ended, at once or much later. After a warning the start-up goes on, after any other error it ends.
    /// An exception counts as a warning.
    void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback);
}
