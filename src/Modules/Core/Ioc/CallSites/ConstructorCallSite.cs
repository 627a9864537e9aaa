using System.Reflection;

namespace Brakkel.Core;

/// <summary>Creates instances with the chosen constructor, giving each parameter the service of its type.</summary>
sealed class ConstructorCallSite(ConstructorInfo constructorInfo, Type[] serviceTypes) : ICallSite
{
    public ConstructorInfo ConstructorInfo => constructorInfo;
    public Type[] ServiceTypes => serviceTypes;
    public CallSiteKind Kind => CallSiteKind.Constructor;
    public object? Accept(ICallSiteVisitor visitor, ServiceProviderEngineScope scope) => visitor.VisitConstructorCallSite(this, scope);
}
