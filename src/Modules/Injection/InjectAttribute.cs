namespace Modules.Injection;

/// A field that the container fills, or a method that it calls with its parameters, right after construction,
/// and on objects from templates before anything on them runs.
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute;
