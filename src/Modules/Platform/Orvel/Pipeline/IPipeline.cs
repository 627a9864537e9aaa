namespace Modules.Orvel.Pipeline;

public interface IPipeline
{
    PipelineStatus Status { get; }
    bool IsCompleted { get; }
    bool IsCancellationRequested { get; }
    bool HasFailedTasks { get; }

    void RegisterException(Exception error);

    /// The running task ends; of those behind it, only the ones for this case run.
    void Cancel();
}
