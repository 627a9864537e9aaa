namespace Modules.Orvel.Pipeline;

/// <summary>A sequence of tasks that run one after another.</summary>
public sealed class Pipeline<T>(T context, Queue<IPipelineTask<T>> tasksQueue) : PipelineBase, IPipeline<T>
{
    public Pipeline(T context, IEnumerable<IPipelineTask<T>> tasks) : this(context, new Queue<IPipelineTask<T>>(tasks)) { }

    public T Context => context;

    public override async Task<PipelineStatus> ExecuteAsync()
    {
        if (Status >= PipelineStatus.Running)
            throw new InvalidOperationException("The pipeline is already awaiting execution.");
        Status = PipelineStatus.Running;
        foreach (var task in tasksQueue)
            task.Prepare(this);
        while (tasksQueue.TryDequeue(out var task))
            HasFailedTasks |= await PipelineUtilities.ExecuteTaskAsync(this, task, context) == PipelineTaskStatus.Failed;
        return Status = IsCancellationRequested ? PipelineStatus.Canceled : HasFailedTasks ? PipelineStatus.Failed : PipelineStatus.Succeeded;
    }
}
