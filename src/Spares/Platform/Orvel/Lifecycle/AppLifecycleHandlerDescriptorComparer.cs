namespace Modules.Orvel;

/// <summary>Sorts handlers in the order in which they start.</summary>
public sealed class AppLifecycleHandlerDescriptorComparer : IComparer<IAppLifecycleHandlerDescriptor>
{
    public int Compare(IAppLifecycleHandlerDescriptor? x, IAppLifecycleHandlerDescriptor? y) =>
        y!.Layer != x!.Layer ? y.Layer.CompareTo(x.Layer) : x.Order.CompareTo(y.Order);
}
