namespace Modules.General;

/// Links to a resource of one class, or of any.
[AttributeUsage(AttributeTargets.Field)]
public sealed class ResourceLinkAttribute(Type? resourceType = null) : Attribute
{
    public Type ResourceType { get; } = resourceType ?? typeof(object);
}
