using System.Collections;

namespace Modules.Orvel;

/// <summary>A collection that disposes of all its items together, in the order in which they were added. It can't be used afterwards.</summary>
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

    /// <summary>Removes an item without disposing of it. `Clear` doesn't dispose of the items either.</summary>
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
