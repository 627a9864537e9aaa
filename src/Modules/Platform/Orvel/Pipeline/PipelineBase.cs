namespace Modules.Orvel.Pipeline;

public abstract class PipelineBase : IExecutablePipeline
{
    readonly List<Exception> exceptions = [];

    public virtual PipelineStatus Status { get; protected set; }
    public virtual bool IsCompleted => Status >= PipelineStatus.Succeeded;
    public virtual bool IsCancellationRequested { get; private set; }
    public virtual bool HasFailedTasks { get; protected set; }

    /// What the failed tasks have thrown.
    public AggregateException Exceptions => new(exceptions);

    public virtual void RegisterException(Exception error) => exceptions.Add(error);
    public virtual void Cancel() => IsCancellationRequested = true;
    public abstract Task<PipelineStatus> ExecuteAsync();

    /// False if it has been submitted or started before.
    public bool TrySetWaitingToRun()
    {
        if (Status != PipelineStatus.None)
            return false;
        Status = PipelineStatus.WaitingToRun;
        return true;
    }
}
