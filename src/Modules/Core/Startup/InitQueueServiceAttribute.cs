namespace Brakkel.Core;

/// Makes a class a service of the start-up queue: when it starts, and the type under which it is found from then on.
[AttributeUsage(AttributeTargets.Class)]
public sealed class InitQueueServiceAttribute(int order, Type? bindTo = null, params Type?[] dependencies) : Attribute
{
    /// The lowest starts first.
    public int Order => order;
    /// Null for a service that nobody asks for.
    public Type? BindTo => bindTo;
    /// For the reader: the order alone decides.
    public Type[] Dependencies { get; } = [.. dependencies.OfType<Type>()];
}
