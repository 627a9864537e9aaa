namespace Brakkel.Core;

/// <summary>The way to get an instance of one registered service. Worked out once, then used for every request.</summary>
interface ICallSite
{
    CallSiteKind Kind { get; }
    object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope);
}
