namespace Modules.Orvel.Pipeline;

public interface IPipelineContext;
