namespace Modules.Orvel.Pipeline;

public abstract class PipelineBase : IExecutablePipeline
{
    readonly List<Exception> exceptions = [];

    public virtual PipelineStatus Status { get; protected set; }
    public virtual bool IsCompleted => Status >= PipelineStatus.Succeeded;
    public virtual bool IsCancellationRequested { get; private set; }
    public virtual bool HasFailedTasks { get; protected set; }

    /// <summary>The exceptions that failed tasks have thrown.</summary>
    public AggregateException Exceptions => new(exceptions);

    public virtual void RegisterException(Exception error) => exceptions.Add(error);
    public virtual void Cancel() => IsCancellationRequested = true;
    public abstract Task<PipelineStatus> ExecuteAsync();

    /// <summary>Marks the pipeline as waiting. Returns false if it has already been submitted or started.</summary>
    public bool TrySetWaitingToRun()
    {
        if (Status != PipelineStatus.None)
            return false;
        Status = PipelineStatus.WaitingToRun;
        return true;
    }
}
