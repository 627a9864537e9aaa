namespace Modules.Orvel;

/// Steps that prepare something, one after another.
public sealed class ConfigurationQueue<T>
{
    readonly Queue<Func<T, Task>> queue = new();

    public void Add(Func<T, Task> step) => queue.Enqueue(step);

    public void Add(Action<T> action) => Add(config =>
    {
        action(config);
        return Task.CompletedTask;
    });

    /// A step that fails ends it; those behind it wait for another time.
    public async Task Process(T config)
    {
        while (queue.TryDequeue(out var step))
            await step(config);
    }
}
