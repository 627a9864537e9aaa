using System.Diagnostics.CodeAnalysis;

namespace Modules.Orvel.Storage;

public interface IKeyValueStorage
{
    string this[string key] { get; set; }
    bool ContainsKey(string key);
    /// <summary>Removes a value. Returns false if there was none.</summary>
    bool Remove(string key);
    bool TryGetValue(string key, [NotNullWhen(true)] out string? value);
    void Save();
}
