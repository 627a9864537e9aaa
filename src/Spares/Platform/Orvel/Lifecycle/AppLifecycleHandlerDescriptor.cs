namespace Modules.Orvel;

public sealed class AppLifecycleHandlerDescriptor(IAppLifecycleHandler handler, AppHostLayer layer, int order) : IAppLifecycleHandlerDescriptor
{
    public IAppLifecycleHandler Handler => handler;
    public AppHostLayer Layer => layer;
    public int Order => order;
}
