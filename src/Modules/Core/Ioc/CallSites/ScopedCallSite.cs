namespace Brakkel.Core;

class ScopedCallSite(ICallSite callSite, object cacheKey) : ICallSite
{
    public ICallSite CallSite => callSite;
    /// <summary>The key under which a scope keeps the instance.</summary>
    public object CacheKey => cacheKey;
    public virtual CallSiteKind Kind => CallSiteKind.Scope;
    public virtual object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope) => visitor.VisitScopedCallSite(this, scope);
}
