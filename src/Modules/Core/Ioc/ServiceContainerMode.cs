namespace Brakkel.Core;

public enum ServiceContainerMode
{
    /// <summary>All methods can be called from any thread.</summary>
    RuntimeMultiThread,
}
