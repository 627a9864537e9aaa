namespace Modules.Orvel.Pipeline;

/// <summary>The context for tasks that share no data.</summary>
public sealed class NullPipelineContext : IPipelineContext;
