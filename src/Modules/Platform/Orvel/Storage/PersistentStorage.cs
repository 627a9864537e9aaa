namespace Modules.Orvel.Storage;

/// Texts that last, apart from the preferences: clearing those leaves them. It needs no host and works on any thread.
public static class PersistentStorage
{
    const string SharedPreferencesFileName = "persistent_storage";

    static readonly SharedTexts texts = new(SharedPreferencesFileName);

    /// It is on the disk when this returns true.
    public static bool Set(string key, string value)
    {
        bool result = texts.Change(t => t[key] = value);
        CustomDebug.Log($"Persistent Storage: Set with result {result} for key {key} and value {value}");
        return result;
    }

    /// Empty where there is none, or it cannot be read.
    public static string Get(string key)
    {
        string value = texts.Get(key);
        CustomDebug.Log($"Persistent Storage: Get {value} for key {key}");
        return value;
    }

    public static bool Remove(string key)
    {
        bool result = texts.Change(t => t.Remove(key));
        CustomDebug.Log($"Persistent Storage: Remove with result {result} for key {key}");
        return result;
    }
}
