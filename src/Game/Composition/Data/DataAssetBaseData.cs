namespace Brakkel.Composition;

public class DataAssetBaseData<K>
{
    [TableValue("Key")] public K key = default!;
}
