namespace Brakkel.Core;

public interface IServiceContainer : IServiceProvider, IServiceScopeFactory, IDisposable
{
    /// <summary>The number of registered classes. The container itself counts as three.</summary>
    int Count { get; }

    /// <summary>Registers a service. Throws when its class is already registered.</summary>
    void AddService(IServiceDescriptor descriptor);

    /// <summary>Returns false when no registered service matches the descriptor exactly. Existing instances stay alive.</summary>
    bool RemoveService(IServiceDescriptor descriptor);
}
