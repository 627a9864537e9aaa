using System.Diagnostics.CodeAnalysis;

namespace Modules.Platform;

/// <summary>Values in a tree of dotted paths, with listeners that are informed when a value is set, but not when it is removed.</summary>
public sealed class DataState
{
    readonly List<StateListener> listeners = [];
    readonly StateLeaf leaf = new();
    string currentGroup = "default";

    public T? Get<T>(string key) => TryGet<T>(key, out var value) ? value : default;

    public bool TryGet<T>(string key, [MaybeNullWhen(false)] out T value)
    {
        bool isThere = leaf.TryGet(key, out object? found);
        value = isThere ? (T)found! : default;
        return isThere;
    }

    public void Set<T>(string key, T value)
    {
        object? old = Get<T>(key);
        leaf.Set(key, value);
        foreach (var listener in GetListeners(key))
            listener.UpdateCallback(old, value);
    }

    public void Remove(string key) => leaf.Remove(key);

    public void AddListener(string key, Action<object?, object?> callback) => listeners.Add(new(currentGroup, key, callback));

    public void RemoveListener(string key)
    {
        int place = listeners.FindIndex(l => l.ListenValue == key);
        if (place >= 0)
            listeners.RemoveAt(place);
    }

    public StateListener[] GetListeners(string key) => [.. listeners.Where(l => l.ListenValue == key)];

    /// <summary>Sets the group of all listeners that are added from now on.</summary>
    public void Listen(string groupName) => currentGroup = groupName;

    /// <summary>Removes all listeners of a group.</summary>
    public void Stop(string groupName) => listeners.RemoveAll(l => l.GroupName == groupName);

    public sealed record StateListener(string GroupName, string ListenValue, Action<object?, object?> UpdateCallback);

    /// <summary>A node of the tree. A name can have a value and a child node at the same time.</summary>
    sealed class StateLeaf
    {
        readonly Dictionary<string, object?> values = [];
        readonly Dictionary<string, StateLeaf> leaves = [];

        public bool TryGet(string path, out object? value)
        {
            value = null;
            return Find(path, isMade: false, out string name)?.values.TryGetValue(name, out value) ?? false;
        }

        public void Set(string path, object? value) => Find(path, isMade: true, out string name)!.values[name] = value;

        /// <summary>Removes a value and everything below it. Does nothing if the path itself has no value.</summary>
        public void Remove(string path)
        {
            if (Find(path, isMade: false, out string name) is { } home && home.values.Remove(name))
                home.leaves.Remove(name);
        }

        StateLeaf? Find(string path, bool isMade, out string name)
        {
            string[] names = path.Split('.');
            name = names[^1];
            var home = this;
            foreach (string step in names.AsSpan()[..^1])
            {
                if (!home.leaves.TryGetValue(step, out var next))
                {
                    if (!isMade)
                        return null;
                    home.leaves[step] = next = new();
                }
                home = next;
            }
            return home;
        }
    }
}
