namespace Brakkel.Core;

/// <summary>Creates instances with the class's only constructor, which has no parameters.</summary>
sealed class ActivatorCallSite(Type implementationType) : ICallSite
{
    public Type ImplementationType => implementationType;
    public CallSiteKind Kind => CallSiteKind.Activator;
    public object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope) => visitor.VisitActivatorCallSite(this, scope);
}
