using Brakkel.Core;

namespace Brakkel.Composition;

/// An asset, and how it would be pooled.
public sealed class AssetLinkWrapper(string asset, bool usePool = true, int preInstantiateCount = 1)
{
    public AssetLink link = new(asset);
    public bool shouldUsePool = usePool;
    public int preInstantiateCount = preInstantiateCount;
}
