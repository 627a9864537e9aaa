namespace Modules.Orvel.Pipeline;

public interface IPipeline
{
    PipelineStatus Status { get; }
    bool IsCompleted { get; }
    bool IsCancellationRequested { get; }
    bool HasFailedTasks { get; }

    void RegisterException(Exception error);

    /// <summary>Cancels the pipeline. The current task is completed. Of the tasks after it, only those marked `OnCancel` run.</summary>
    void Cancel();
}
