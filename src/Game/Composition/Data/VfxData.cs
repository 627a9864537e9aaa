using Brakkel.Engine;
using Data.Pool;

namespace Brakkel.Composition;

/// Where each effect's template lies.
public class VfxData : DataAsset, IPoolData
{
    Dictionary<string, string> infoPathsByIdes = [];
    int poolCount;
    public Color DamageHighlightColor;
    /// Pulses over an enemy while it can still be hit after its death.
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
