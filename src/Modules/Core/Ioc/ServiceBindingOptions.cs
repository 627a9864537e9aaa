namespace Brakkel.Core;

[Flags]
public enum ServiceBindingOptions
{
    None = 0,
    Default = None,
    /// <summary>No other service may be bound to the same type.</summary>
    Exclusive = 1,
}
