namespace Brakkel.Core;

/// <summary>Makes a class a service of the start-up queue. Says when it starts, and by which type it can be found afterwards.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class InitQueueServiceAttribute(int order, Type? bindTo = null, params Type?[] dependencies) : Attribute
{
    /// <summary>Services with a lower order start first.</summary>
    public int Order => order;
    /// <summary>The type by which the service can be found, or null when nobody requests it.</summary>
    public Type? BindTo => bindTo;
    /// <summary>The services that this one needs. This is only documentation: the start-up queue uses nothing but the order.</summary>
    public Type[] Dependencies { get; } = [.. dependencies.OfType<Type>()];
}
