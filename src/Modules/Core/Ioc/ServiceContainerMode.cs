namespace Brakkel.Core;

public enum ServiceContainerMode
{
    /// Every call may come from any thread.
    RuntimeMultiThread,
}
