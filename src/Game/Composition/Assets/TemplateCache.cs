using Brakkel.Engine;

namespace Brakkel.Composition;

/// Templates by the path from which they were loaded; null where there is none.
public sealed class TemplateCache
{
    readonly Dictionary<string, SceneObject?> pool = [];

    public bool TryGet(string path, out SceneObject? template) => pool.TryGetValue(path, out template);

    /// False if the path has its template already, which then stays.
    public bool TryAdd(string path, SceneObject? template) => pool.TryAdd(path, template);

    public void UnloadAll() => pool.Clear();
}
