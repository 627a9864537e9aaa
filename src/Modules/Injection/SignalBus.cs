using R3;

namespace Modules.Injection;

/// Carries signals between services that do not know each other. A signal travels on the bus that declares it;
/// a container's bus hands on to its parent's what it does not declare itself.
public sealed class SignalBus(SignalBus? parent = null) : IDisposable
{
    readonly Dictionary<Type, Channel> channels = [];
    readonly Queue<Action> queued = new();

    /// Signals that wait are delivered in the next frame, after the code that fired them has returned.
    public void Declare<T>(bool waits = false) => channels.Add(typeof(T), new Channel<T>(waits));

    public void Fire<T>() where T : new() => Fire(new T());

    public void Fire<T>(T signal)
    {
        var (bus, channel) = Find<T>();
        if (channel.Waits)
            bus.queued.Enqueue(() => channel.Deliver(signal));
        else
            channel.Deliver(signal);
    }

    public void Subscribe<T>(Action<T> handler) => Find<T>().Channel.Add(handler);
    public void Subscribe<T>(Action handler) => Find<T>().Channel.Add(handler);
    public void Unsubscribe<T>(Action<T> handler) => Find<T>().Channel.Remove(handler);
    public void Unsubscribe<T>(Action handler) => Find<T>().Channel.Remove(handler);

    public Observable<T> GetStream<T>() => Find<T>().Channel.Stream;

    /// Once a frame. What is fired meanwhile waits for the next.
    public void Tick()
    {
        for (int left = queued.Count; left > 0 && queued.TryDequeue(out var deliver); left--)
            deliver();
    }

    (SignalBus Bus, Channel<T> Channel) Find<T>()
    {
        for (var bus = this; bus is not null; bus = bus.Parent)
            if (bus.channels.TryGetValue(typeof(T), out var channel))
                return (bus, (Channel<T>)channel);
        throw new InvalidOperationException($"{typeof(T).Name} is not declared on this bus.");
    }

    SignalBus? Parent => parent;

    public void Dispose()
    {
        foreach (var channel in channels.Values)
            channel.Dispose();
        queued.Clear();
    }

    abstract class Channel : IDisposable
    {
        public abstract void Dispose();
    }

    sealed class Channel<T>(bool waits) : Channel
    {
        readonly Subject<T> subject = new();
        readonly Dictionary<Delegate, IDisposable> handlers = [];

        public bool Waits => waits;
        public Observable<T> Stream => subject;

        public void Add(Action<T> handler) => handlers.Add(handler, subject.Subscribe(handler));
        public void Add(Action handler) => handlers.Add(handler, subject.Subscribe(_ => handler()));

        public void Remove(Delegate handler)
        {
            if (handlers.Remove(handler, out var subscription))
                subscription.Dispose();
        }

        public void Deliver(T signal)
        {
            if (!subject.IsDisposed)
                subject.OnNext(signal);
        }

        public override void Dispose() => subject.Dispose();
    }
}
