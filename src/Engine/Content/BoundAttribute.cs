namespace Brakkel.Engine;

/// A field of a component that its template or screen fills by the field's name. It must be filled there, unless it is optional.
[AttributeUsage(AttributeTargets.Field)]
public sealed class BoundAttribute : Attribute
{
    public bool Optional { get; init; }
}
