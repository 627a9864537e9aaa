namespace Modules.Orvel.Pipeline;

/// For tasks that share nothing.
public sealed class NullPipelineContext : IPipelineContext;
