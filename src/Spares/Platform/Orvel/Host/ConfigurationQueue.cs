namespace Modules.Orvel;

/// <summary>A queue of configuration steps that run one after another.</summary>
public sealed class ConfigurationQueue<T>
{
    readonly Queue<Func<T, Task>> queue = new();

    public void Add(Func<T, Task> step) => queue.Enqueue(step);

    public void Add(Action<T> action) => Add(config =>
    {
        action(config);
        return Task.CompletedTask;
    });

    /// <summary>Runs all steps in the queue. If one throws, the steps after it stay in the queue for the next call.</summary>
    public async Task Process(T config)
    {
        while (queue.TryDequeue(out var step))
            await step(config);
    }
}
