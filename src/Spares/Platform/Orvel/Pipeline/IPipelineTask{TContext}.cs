namespace Modules.Orvel.Pipeline;

public interface IPipelineTask<in TContext> : IPipelineTask<IPipeline, TContext>;
