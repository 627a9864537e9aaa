namespace Modules.General.HelperClasses;

/// Who waits for an answer, by its key. Each is called once.
public sealed class CallbackCache<T>
{
    readonly Dictionary<string, List<Action<T>>> callbacks = [];

    public void AddCallback(string key, Action<T> callback)
    {
        if (!callbacks.TryGetValue(key, out var list))
            callbacks[key] = list = [];
        if (!list.Contains(callback))
            list.Add(callback);
    }

    /// False if nobody waits. If one of them throws, all of them go on waiting.
    public bool Call(string key, T arg)
    {
        if (!callbacks.TryGetValue(key, out var list))
            return false;
        // They may add more.
        for (int i = 0; i < list.Count; i++)
            list[i](arg);
        callbacks.Remove(key);
        return true;
    }

    public bool DoesCallersExist(string key) => callbacks.ContainsKey(key);
    public void RemoveAll(string key) => callbacks.Remove(key);
}
