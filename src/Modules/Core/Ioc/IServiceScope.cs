namespace Brakkel.Core;

/// Has its own instance of each scoped service.
public interface IServiceScope : IServiceProvider, IDisposable
{
    IServiceContainer ServiceContainer { get; }
}
