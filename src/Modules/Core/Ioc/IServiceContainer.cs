namespace Brakkel.Core;

public interface IServiceContainer : IServiceProvider, IServiceScopeFactory, IDisposable
{
    /// How many classes are registered; the container itself counts as three.
    int Count { get; }

    /// A class can be registered once.
    void AddService(IServiceDescriptor descriptor);

    /// False where nothing is registered exactly so. What has been made already lives on.
    bool RemoveService(IServiceDescriptor descriptor);
}
