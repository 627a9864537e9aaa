namespace Modules.Orvel;

public interface IAppLifecycleHandlerDescriptor
{
    IAppLifecycleHandler Handler { get; }
    AppHostLayer Layer { get; }
    /// Within the layer; the lowest starts first.
    int Order { get; }
}
