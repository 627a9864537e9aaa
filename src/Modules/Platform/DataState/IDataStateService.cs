namespace Modules.Platform;

/// Values by dotted path ("analytics.shown_interstitials"), kept in memory and, where asked, in the preferences. Used on the main thread.
public interface IDataStateService
{
    /// What is not in memory comes from the preferences, once; what cannot be read there is dropped. Asking for another type than was set throws.
    T Get<T>(string path, T defaultValue);

    /// Looks only in memory.
    bool TryGet<T>(string path, out T? value);

    /// Tells the listeners, also when nothing changes.
    void Set<T>(string path, T value, bool isWriteToPrefs);

    /// With all that lies below it in memory, and from the preferences.
    void Remove(string path);

    /// With the old value and the new one, for exactly this path.
    void AddListener(string key, Action<object?, object?> callback);

    /// The first one of the path.
    void RemoveListener(string key);
}
