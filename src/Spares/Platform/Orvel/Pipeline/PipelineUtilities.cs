using Brakkel.Engine;

namespace Modules.Orvel.Pipeline;

public static class PipelineUtilities
{
    /// <summary>
    /// Runs a task and returns its status, or `None` if the task is skipped. An exception is logged and registered with the pipeline.
    /// </summary>
    public static async Task<PipelineTaskStatus> ExecuteTaskAsync<TPipeline, TContext>(TPipeline pipeline, IPipelineTask<TPipeline, TContext> task, TContext context)
        where TPipeline : IPipeline
    {
        if (pipeline.HasFailedTasks && !task.RunCase.HasFlag(PipelineTaskRunCase.OnFailure)
            || pipeline.IsCancellationRequested && !task.RunCase.HasFlag(PipelineTaskRunCase.OnCancel))
            return PipelineTaskStatus.None;
        try
        {
            return await task.ExecuteAsync(pipeline, context);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            pipeline.RegisterException(error);
            return PipelineTaskStatus.Failed;
        }
    }
}
