using Brakkel.Core;

namespace Brakkel.Composition;

/// <summary>A link to an asset, with the settings for pooling its objects.</summary>
public sealed class AssetLinkWrapper(string asset, bool usePool = true, int preInstantiateCount = 1)
{
    public AssetLink link = new(asset);
    public bool shouldUsePool = usePool;
    public int preInstantiateCount = preInstantiateCount;
}
