namespace Brakkel.Core;

sealed class TransientCallSite(ICallSite callSite) : ICallSite
{
    public ICallSite CallSite => callSite;
    public CallSiteKind Kind => CallSiteKind.Transient;
    public object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope) => visitor.VisitTransientCallSite(this, scope);
}
