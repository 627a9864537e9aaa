using Brakkel.Core;

namespace Modules.General.Abstraction;

public interface IInitializationResultNotifier
{
    event Action<InitializationStatus>? OnInitialized;
}
