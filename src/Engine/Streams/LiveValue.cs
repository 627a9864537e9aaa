using R3;

namespace Brakkel.Engine;

/// A value that others watch: each hears the present one when he subscribes, and then every change.
/// After its disposal setting and subscribing do nothing.
public sealed class LiveValue<T>(T value = default!) : Observable<T>, IDisposable
{
    readonly Subject<T> changes = new();
    T value = value;

    public T Value
    {
        get => value;
        set
        {
            if (changes.IsDisposed || EqualityComparer<T>.Default.Equals(this.value, value))
                return;
            this.value = value;
            changes.OnNext(value);
        }
    }

    protected override IDisposable SubscribeCore(Observer<T> observer)
    {
        if (changes.IsDisposed)
            return Disposable.Empty;
        observer.OnNext(value);
        return changes.Subscribe(observer.Wrap());
    }

    /// Tells its watchers that it ends.
    public void Dispose() => changes.Dispose();

    public override string ToString() => $"{value}";
}
