namespace Modules.Orvel.Pipeline;

/// <summary>Builds a pipeline. If it builds several, they share the same tasks, and the first one that runs uses them up.</summary>
public sealed class PipelineBuilder<T>(T context)
{
    readonly Queue<IPipelineTask<T>> tasks = new();

    public T Context => context;
    /// <summary>The executor for the pipeline, or null for the shared one.</summary>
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
