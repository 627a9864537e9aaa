namespace Modules.Orvel.Pipeline;

/// All that it builds share its tasks: the first to run takes them.
public sealed class PipelineBuilder<T>(T context)
{
    readonly Queue<IPipelineTask<T>> tasks = new();

    public T Context => context;
    /// Null for the shared one.
    public PipelineExecutor? Executor { get; private set; }

    public PipelineBuilder<T> AddTask(IPipelineTask<T> task)
    {
        tasks.Enqueue(task);
        return this;
    }

    public PipelineBuilder<T> SetExecutor(PipelineExecutor? executor)
    {
        Executor = executor;
        return this;
    }

    public Pipeline<T> Build() => new(context, tasks);

    public Pipeline<T> BuildAndSubmit()
    {
        var pipeline = Build();
        (Executor ?? PipelineExecutor.Instance).Add(pipeline);
        return pipeline;
    }
}
