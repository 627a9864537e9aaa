using System.Collections;

namespace Modules.Orvel;

/// Disposes of several things together, in the order in which they were added. After that it can't be used.
public sealed class CompositeDisposable : ICollection<IDisposable>, IDisposable
{
    List<IDisposable>? disposables;

    public CompositeDisposable() => disposables = [];
    public CompositeDisposable(int capacity) => disposables = new(capacity);
    public CompositeDisposable(IEnumerable<IDisposable> disposables) => this.disposables = [.. disposables];

    List<IDisposable> Disposables => disposables ?? throw new ObjectDisposedException(nameof(CompositeDisposable));

    public int Count => Disposables.Count;
    public bool IsReadOnly => false;

    public void Add(IDisposable? item)
    {
        var list = Disposables;
        if (item is not null)
            list.Add(item);
    }

    /// Neither this nor Clear disposes of anything.
    public bool Remove(IDisposable? item) => Disposables.Remove(item!);
    public void Clear() => Disposables.Clear();

    public bool Contains(IDisposable? item) => Disposables.Contains(item!);
    public void CopyTo(IDisposable[] array, int arrayIndex) => Disposables.CopyTo(array, arrayIndex);
    public IEnumerator<IDisposable> GetEnumerator() => Disposables.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void Dispose()
    {
        foreach (var item in disposables ?? [])
            item?.Dispose();
        disposables = null;
    }
}
