namespace Modules.Orvel;

public interface IAppLifecycleHandlerDescriptor
{
    IAppLifecycleHandler Handler { get; }
    AppHostLayer Layer { get; }
    /// <summary>The order within the layer. Handlers with a lower number start first.</summary>
    int Order { get; }
}
