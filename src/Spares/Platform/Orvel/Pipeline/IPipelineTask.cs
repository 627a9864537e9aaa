namespace Modules.Orvel.Pipeline;

public interface IPipelineTask<in TPipeline, in TContext> where TPipeline : IPipeline
{
    PipelineTaskRunCase RunCase { get; }
    PipelineTaskStatus Status { get; }

    /// <summary>Called before the first task of the pipeline runs.</summary>
    void Prepare(TPipeline pipeline);
    Task<PipelineTaskStatus> ExecuteAsync(TPipeline pipeline, TContext context);
}
