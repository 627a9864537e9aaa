namespace Modules.Orvel.Pipeline;

/// <summary>
/// Creates builders for pipelines.
///
///     PipelineBuilder.Create(order).AddTask(new Pack()).AddTask(new Send()).BuildAndSubmit();
/// </summary>
public static class PipelineBuilder
{
    public static PipelineBuilder<IPipelineContext> Create() => new(new NullPipelineContext());
    public static PipelineBuilder<T> Create<T>() where T : new() => new(new());
    public static PipelineBuilder<T> Create<T>(T context) => new(context);
}
