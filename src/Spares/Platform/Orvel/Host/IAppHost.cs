using Brakkel.Core;
using Modules.General.Ioc;
using Modules.Orvel.Storage;

namespace Modules.Orvel;

/// <summary>The host of an application, which provides its basic services.</summary>
public interface IAppHost
{
    IServiceContainer ServiceContainer { get; }
    IEventAggregator EventAggregator { get; }
    IAppLifecycleDispatcher AppLifecycleDispatcher { get; }
    IStorageService StorageService { get; }

    /// <summary>Starts the plug-ins, the highest layer first, and launches the application.</summary>
    Task RunAsync();
}
