namespace Brakkel.Platform;

/// <summary>Reports errors on players' machines to the developers.</summary>
public interface ILogger
{
    void Initialize(int stackTraceLimit);
}
