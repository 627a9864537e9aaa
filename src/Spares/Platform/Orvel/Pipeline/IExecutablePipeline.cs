namespace Modules.Orvel.Pipeline;

public interface IExecutablePipeline : IPipeline
{
    /// <summary>Runs the pipeline. Can be called only once.</summary>
    Task<PipelineStatus> ExecuteAsync();
}
