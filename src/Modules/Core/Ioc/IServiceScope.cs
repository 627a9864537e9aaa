namespace Brakkel.Core;

/// <summary>A scope with its own instance of each scoped service.</summary>
public interface IServiceScope : IServiceProvider, IDisposable
{
    IServiceContainer ServiceContainer { get; }
}
