using Brakkel.Core;
using Modules.General.Ioc;

namespace Modules.Orvel;

/// <summary>The application host for platforms that need no specific start.</summary>
public sealed class CommonAppHostDummy(IServiceContainer serviceContainer, IEventAggregator eventAggregator, AppLifecycleDispatcher appLifecycleDispatcher, AppHostPluginsHub plugins)
    : CommonAppHost(serviceContainer, eventAggregator, appLifecycleDispatcher, plugins)
{
    protected override Task RunAsyncImpl() => Task.CompletedTask;
}
