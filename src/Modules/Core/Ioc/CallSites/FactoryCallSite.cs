namespace Brakkel.Core;

sealed class FactoryCallSite(Func<IServiceProvider, object?> implementationFactory) : ICallSite
{
    public Func<IServiceProvider, object?> ImplementationFactory => implementationFactory;
    public CallSiteKind Kind => CallSiteKind.Factory;
    public object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope) => visitor.VisitFactoryCallSite(this, scope);
}
