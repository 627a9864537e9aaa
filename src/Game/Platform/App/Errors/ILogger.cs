namespace Brakkel.Platform;

/// Reports the errors of players' machines to the makers.
public interface ILogger
{
    void Initialize(int stackTraceLimit);
}
