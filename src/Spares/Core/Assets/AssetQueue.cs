namespace Brakkel.Core;

/// <summary>A queue of assets. The first one can be taken out only when it is loaded.</summary>
public sealed class AssetQueue
{
    readonly List<Asset> assets = [];

    public int Count => assets.Count;
    public bool IsEmpty => assets.Count == 0;
    public bool IsReady => !IsEmpty && assets[0].IsLoaded;

    public void Enqueue(Asset asset) => assets.Add(asset);
    public Asset? Dequeue() => IsReady ? assets.Dequeue() : null;
    public void Clear() => assets.Clear();
}
