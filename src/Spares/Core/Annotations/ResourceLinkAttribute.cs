namespace Modules.General;

/// <summary>Marks a link to a resource of the given class, or of any class.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ResourceLinkAttribute(Type? resourceType = null) : Attribute
{
    public Type ResourceType { get; } = resourceType ?? typeof(object);
}
