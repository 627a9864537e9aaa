namespace Modules.Orvel.Pipeline;

public interface IExecutablePipeline : IPipeline
{
    /// Once.
    Task<PipelineStatus> ExecuteAsync();
}
