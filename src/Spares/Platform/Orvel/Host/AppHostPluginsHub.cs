using System.Collections;

namespace Modules.Orvel;

/// <summary>The plug-ins of a host, grouped by layer, beginning with the highest layer. There is at most one plug-in of each class.</summary>
public sealed class AppHostPluginsHub : IEnumerable<IAppHostPluginsHubChunk>
{
    readonly List<Chunk> chunks = [];
    readonly Dictionary<Type, IAppHostPlugin> uniquePlugins = [];
    bool isSorted = true;

    public void AddPlugin(IAppHostPlugin? plugin)
    {
        if (plugin is null)
            return;
        if (!uniquePlugins.TryAdd(plugin.GetType(), plugin))
            throw new InvalidOperationException($"Failed to add plugin of type '{plugin.GetType()}' because it already exists.");
        GetChunk(plugin.Layer, createIfNotExists: true)!.Add(plugin);
    }

    public IAppHostPlugin GetPlugin(Type type) => uniquePlugins[type];
    public T GetPlugin<T>() where T : IAppHostPlugin => (T)GetPlugin(typeof(T));

    public bool ContainsPlugin(IAppHostPlugin plugin) => uniquePlugins.GetValueOrDefault(plugin.GetType()) == plugin;
    public bool ContainsPlugin(Type type) => uniquePlugins.ContainsKey(type);
    public bool ContainsPlugin<T>() where T : IAppHostPlugin => ContainsPlugin(typeof(T));

    public bool RemovePlugin(IAppHostPlugin? plugin) => plugin is not null && ContainsPlugin(plugin) && RemovePlugin(plugin.GetType());
    public bool RemovePlugin<T>() where T : IAppHostPlugin => RemovePlugin(typeof(T));

    public bool RemovePlugin(Type type)
    {
        var chunk = GetChunk(uniquePlugins[type].Layer);
        uniquePlugins.Remove(type);
        if (chunk is null || !chunk.Remove(type))
            return false;
        if (chunk.Count == 0)
            chunks.Remove(chunk);
        return true;
    }

    /// <summary>Returns the plug-ins of a layer, or null if it has none.</summary>
    public Chunk? GetChunk(AppHostLayer layer) => GetChunk(layer, createIfNotExists: false);

    public Chunk? GetChunk(AppHostLayer layer, bool createIfNotExists)
    {
        var chunk = chunks.Find(c => c.Layer == layer);
        if (chunk is null && createIfNotExists)
        {
            chunks.Add(chunk = new(layer));
            isSorted = false;
        }
        return chunk;
    }

    public bool ContainsChunk(AppHostLayer layer) => GetChunk(layer) is not null;

    public void Clear()
    {
        uniquePlugins.Clear();
        chunks.Clear();
        isSorted = true;
    }

    public void Sort()
    {
        if (!isSorted)
            chunks.Sort(static (a, b) => b.Layer.CompareTo(a.Layer));
        isSorted = true;
    }

    public IEnumerator<IAppHostPluginsHubChunk> GetEnumerator()
    {
        Sort();
        return chunks.GetEnumerator();
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public sealed class Chunk(AppHostLayer layer) : IAppHostPluginsHubChunk
    {
        readonly List<IAppHostPlugin> plugins = [];

        public AppHostLayer Layer => layer;
        public int Count => plugins.Count;

        public void Add(IAppHostPlugin plugin) => plugins.Add(plugin);
        public bool Remove(IAppHostPlugin plugin) => plugins.Remove(plugin);
        public bool Remove(Type type) => Get(type) is { } plugin && Remove(plugin);
        public bool Remove<T>() where T : IAppHostPlugin => Remove(typeof(T));
        public IAppHostPlugin? Get(Type? type) => plugins.Find(p => p.GetType() == type);
        public T? Get<T>() where T : class, IAppHostPlugin => Get(typeof(T)) as T;
        public void Clear() => plugins.Clear();

        public IEnumerator<IAppHostPlugin> GetEnumerator() => plugins.GetEnumerator();
        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
