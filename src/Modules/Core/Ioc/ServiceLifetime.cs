namespace Brakkel.Core;

public enum ServiceLifetime
{
    /// <summary>One instance for the whole container.</summary>
    Singleton,
    /// <summary>One instance for each scope.</summary>
    Scoped,
    /// <summary>A new instance for each request.</summary>
    Transient,
}
