namespace Brakkel.Core;

public interface ISingletonComponent
{
    /// False for one that wants to stand beside the single instance, unrecorded.
    bool IsSingletonObject { get; }
}
