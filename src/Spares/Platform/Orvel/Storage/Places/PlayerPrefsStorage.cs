using System.Diagnostics.CodeAnalysis;
using Brakkel.Engine;

namespace Modules.Orvel.Storage;

/// <summary>Stores values in the preferences.</summary>
public sealed class PlayerPrefsStorage : IKeyValueStorage
{
    public string this[string key]
    {
        get => Preferences.GetText(key);
        set => Preferences.SetText(key, value);
    }

    public bool ContainsKey(string key) => Preferences.Has(key);

    public bool Remove(string key)
    {
        bool isThere = Preferences.Has(key);
        Preferences.Delete(key);
        return isThere;
    }

    public bool TryGetValue(string key, [NotNullWhen(true)] out string? value)
    {
        value = Preferences.Has(key) ? Preferences.GetText(key) : null;
        return value is not null;
    }

    public void Save() => Preferences.Save();
}
