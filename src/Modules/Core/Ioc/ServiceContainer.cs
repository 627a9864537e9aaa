namespace Brakkel.Core;

/// Holds services and hands them out by the types to which they are bound: the latest one, or all of them as a list.
///
///     container.AddSingletonService<SoundManager, ISoundManager>();
///     container.CreateService(settings).BindTo<ISettings>().AsSingleton();
///     var sounds = container.GetRequiredService<ISoundManager>();
///
/// A service is made when it is first asked for, by its constructor with the most parameters that the container can serve.
public sealed class ServiceContainer : IServiceContainer
{
    readonly ServiceProviderEngine engine;

    public ServiceContainer(ServiceContainerOptions? options = null)
    {
        options ??= ServiceContainerOptions.Default;
        if (options.Mode != ServiceContainerMode.RuntimeMultiThread)
            throw new NotSupportedException(nameof(options.Mode));
        engine = new(options);
    }

    public int Count => engine.Count;
    public void AddService(IServiceDescriptor descriptor) => engine.AddService(descriptor);
    public bool RemoveService(IServiceDescriptor descriptor) => engine.RemoveService(descriptor);
    public object? GetService(Type serviceType) => engine.GetService(serviceType, engine.RootScope);
    public IServiceScope CreateScope() => engine.CreateScope();
    public void Dispose() => engine.Dispose();
}
