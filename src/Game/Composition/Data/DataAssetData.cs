using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>A list of records that are found by their key.</summary>
public abstract class DataAssetData<K, D> : DataAsset where D : DataAssetBaseData<K>
{
    public bool shouldLogMissingData = true;
    public List<D> data = [];

    public D? FindData(K type)
    {
        var found = data.Find(d => EqualityComparer<K>.Default.Equals(d.key, type));
        if (found is null)
            AssertLog(shouldLogMissingData, $"No data found for {type} in {this}");
        return found;
    }

    /// <summary>A hook for authoring tools. Does nothing in the game.</summary>
    public void AssertLog(bool assertCondition, string log) { }
}
