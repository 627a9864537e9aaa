using Brakkel.Core;

namespace Modules.Orvel;

public interface IAppHostBuilder
{
    IServiceContainer ServiceContainer { get; }

    /// <summary>Replaces the service container. Throws if services have already been registered in the current one.</summary>
    IAppHostBuilder SetServiceContainer(IServiceContainer container);

    IAppHostBuilder AddAppLifecycleHandler(IAppLifecycleHandler? handler);

    /// <summary>Adds a plug-in. Throws if there already is one of the same class.</summary>
    IAppHostBuilder AddPlugin(IAppHostPlugin? plugin);

    T GetPlugin<T>() where T : IAppHostPlugin;

    IAppHost Build();
}
