namespace Modules.General;

/// A map that designers fill: `{"key": value}` in a data file.
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue> where TKey : notnull
{
    public TValue? this[TKey key, TValue? defaultValue] => TryGetValue(key, out var value) ? value : defaultValue;
}
