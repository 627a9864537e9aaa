using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>The paths of all effect templates.</summary>
public class VfxData : DataAsset, IPoolData
{
    Dictionary<string, string> infoPathsByIdes = [];
    int poolCount;
    public Color DamageHighlightColor;
    /// <summary>The colours that pulse over a dead enemy while it can still be hit.</summary>
    public Gradient OverkillColorOverTime = new();

    public int PoolCount => poolCount;

    public string PoolName => GetType().FullName!;
    public string[] Ids => [.. infoPathsByIdes.Keys];
    public IReadOnlyCollection<string> GetTypes => Ids;

    public string GetPath(string id) => GetVFXPath(id);

    public string GetVFXPath(string id)
    {
        if (!infoPathsByIdes.ContainsKey(id))
            Log.Error("Has not Vfx " + id);
        return infoPathsByIdes[id];
    }
}
