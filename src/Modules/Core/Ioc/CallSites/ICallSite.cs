namespace Brakkel.Core;

/// How to get an instance of one registration; worked out once and followed for each request.
interface ICallSite
{
    CallSiteKind Kind { get; }
    object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope);
}
