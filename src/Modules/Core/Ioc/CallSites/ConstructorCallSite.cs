using System.Reflection;

namespace Brakkel.Core;

/// The chosen constructor, and the service that each of its parameters gets.
sealed class ConstructorCallSite(ConstructorInfo constructorInfo, Type[] serviceTypes) : ICallSite
{
    public ConstructorInfo ConstructorInfo => constructorInfo;
    public Type[] ServiceTypes => serviceTypes;
    public CallSiteKind Kind => CallSiteKind.Constructor;
    public object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope) => visitor.VisitConstructorCallSite(this, scope);
}
