using Brakkel.Core;
using Modules.General.Ioc;
using Modules.Platform;

namespace Modules.Orvel;

public sealed class CommonAppHostAndroid(IServiceContainer serviceContainer, IEventAggregator eventAggregator, AppLifecycleDispatcher appLifecycleDispatcher, AppHostPluginsHub plugins)
    : CommonAppHost(serviceContainer, eventAggregator, appLifecycleDispatcher, plugins)
{
    readonly DeviceClass appHostClass = new("org.orvel.foundation.apphost.AppHost");

    protected override Task RunAsyncImpl()
    {
        appHostClass.Call("run", []);
        return Task.CompletedTask;
    }
}
