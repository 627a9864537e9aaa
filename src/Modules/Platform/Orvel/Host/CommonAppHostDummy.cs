using Brakkel.Core;
using Modules.General.Ioc;

namespace Modules.Orvel;

/// For platforms without a side of their own.
public sealed class CommonAppHostDummy(IServiceContainer serviceContainer, IEventAggregator eventAggregator, AppLifecycleDispatcher appLifecycleDispatcher, AppHostPluginsHub plugins)
    : CommonAppHost(serviceContainer, eventAggregator, appLifecycleDispatcher, plugins)
{
    protected override Task RunAsyncImpl() => Task.CompletedTask;
}
