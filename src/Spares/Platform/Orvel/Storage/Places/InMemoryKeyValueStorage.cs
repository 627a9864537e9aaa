using System.Diagnostics.CodeAnalysis;

namespace Modules.Orvel.Storage;

/// <summary>Keeps values only in memory, so that they are lost when the program ends.</summary>
public sealed class InMemoryKeyValueStorage : IKeyValueStorage
{
    readonly Dictionary<string, string> values = [];

    public string this[string key]
    {
        get => values[key];
        set => values[key] = value;
    }

    public bool ContainsKey(string key) => values.ContainsKey(key);
    public bool Remove(string key) => values.Remove(key);
    public bool TryGetValue(string key, [NotNullWhen(true)] out string? value) => values.TryGetValue(key, out value);
    public void Save() { }
}
