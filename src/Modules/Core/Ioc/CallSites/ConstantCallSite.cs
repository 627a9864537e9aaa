namespace Brakkel.Core;

/// <summary>Returns an existing instance.</summary>
sealed class ConstantCallSite(object implementationInstance) : ICallSite
{
    public object ImplementationInstance => implementationInstance;
    public CallSiteKind Kind => CallSiteKind.Constant;
    public object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope) => visitor.VisitConstantCallSite(this, scope);
}
