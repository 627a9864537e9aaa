namespace Brakkel.Core;

/// The only constructor needs nothing.
sealed class ActivatorCallSite(Type implementationType) : ICallSite
{
    public Type ImplementationType => implementationType;
    public CallSiteKind Kind => CallSiteKind.Activator;
    public object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope) => visitor.VisitActivatorCallSite(this, scope);
}
