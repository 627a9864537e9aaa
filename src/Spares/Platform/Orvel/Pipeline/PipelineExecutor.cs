using Brakkel.Engine;

namespace Modules.Orvel.Pipeline;

/// <summary>Runs pipelines one after another, in the order in which they were added, on the main thread.</summary>
public sealed class PipelineExecutor : IPipelineExecutor<PipelineBase>
{
    static PipelineExecutor? instance;

    readonly Queue<PipelineBase> pipelines = new();

    public static PipelineExecutor Instance
    {
        get
        {
            if (instance is null)
                StaticState.Register(static () => instance = null);
            return instance ??= new();
        }
    }

    public bool IsRunning { get; private set; }

    public void Add(PipelineBase pipeline)
    {
        if (!pipeline.TrySetWaitingToRun())
            throw new InvalidOperationException("The pipeline is already added to another pipeline executor");
        pipelines.Enqueue(pipeline);
        if (!IsRunning)
            Execute();
    }

    async void Execute()
    {
        Log.Info("Executor: Started.");
        IsRunning = true;
        while (pipelines.TryDequeue(out var pipeline))
        {
            try
            {
                await pipeline.ExecuteAsync();
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
            // The next pipeline starts in a later frame, even if this one was completed immediately.
            await Task.Yield();
        }
        IsRunning = false;
        Log.Info("Executor: Finished.");
    }
}
