using Brakkel.Core;

namespace Modules.Orvel;

public interface IAppHostBuilder
{
    IServiceContainer ServiceContainer { get; }

    /// Only before anything has been registered in the present one.
    IAppHostBuilder SetServiceContainer(IServiceContainer container);

    IAppHostBuilder AddAppLifecycleHandler(IAppLifecycleHandler? handler);

    /// There is one plug-in of a class.
    IAppHostBuilder AddPlugin(IAppHostPlugin? plugin);

    T GetPlugin<T>() where T : IAppHostPlugin;

    IAppHost Build();
}
