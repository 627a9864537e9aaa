namespace Modules.General;

/// <summary>A dictionary that designers fill in a data file: `{"key": value}`.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue> where TKey : notnull
{
    public TValue? this[TKey key, TValue? defaultValue] => TryGetValue(key, out var value) ? value : defaultValue;
}
