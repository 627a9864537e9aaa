using Brakkel.Core;
using Modules.General.Ioc;

namespace Modules.Orvel;

public class CommonAppHostBuilder : IAppHostBuilder
{
    IServiceContainer? serviceContainer;
    /// <summary>
    /// The number of services in the container when it was set. Even a new container has some, because it provides itself.
    /// If there are more than that, the container is already in use.
    /// </summary>
    int unusedCount;
    IEventAggregator? eventAggregator;
    readonly AppLifecycleDispatcher appLifecycleDispatcher = new();
    readonly AppHostPluginsHub plugins = new();

    public virtual IServiceContainer ServiceContainer => serviceContainer ?? Use(new ServiceContainer());
    public IEventAggregator EventAggregator => eventAggregator ??= new EventAggregator();

    public virtual IAppHostBuilder SetServiceContainer(IServiceContainer container)
    {
        if (ServiceContainer.Count > unusedCount)
            throw AlreadyInUse("ServiceContainer");
        Use(container);
        return this;
    }

    IServiceContainer Use(IServiceContainer container)
    {
        unusedCount = container.Count;
        return serviceContainer = container;
    }

    /// <summary>Replaces the event aggregator. Throws if the current one already has subscribers.</summary>
    public IAppHostBuilder SetEventAggregator(IEventAggregator aggregator)
    {
        if (EventAggregator.SubscribersCount > 0)
            throw AlreadyInUse("EventAggregator");
        eventAggregator = aggregator;
        return this;
    }

    static InvalidOperationException AlreadyInUse(string what) => new(
        $"Failed to change a {what} implementation because current implementation is already in use. "
        + $"To avoid this issue you should call Set{what} on top before any other methods of IAppHostBuilder.");

    public virtual IAppHostBuilder AddAppLifecycleHandler(IAppLifecycleHandler? handler)
    {
        if (handler is not null)
            appLifecycleDispatcher.Add(handler);
        return this;
    }

    public virtual IAppHostBuilder AddPlugin(IAppHostPlugin? plugin)
    {
        plugins.AddPlugin(plugin);
        plugin?.Setup(this);
        return this;
    }

    public virtual T GetPlugin<T>() where T : IAppHostPlugin => plugins.GetPlugin<T>();

    public virtual IAppHost Build() => new CommonAppHostAndroid(ServiceContainer, EventAggregator, appLifecycleDispatcher, plugins);
}
