using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>Loaded templates by path. An entry is null when there is no template at its path.</summary>
public sealed class TemplateCache
{
    readonly Dictionary<string, SceneObject?> pool = [];

    public bool TryGet(string path, out SceneObject? template) => pool.TryGetValue(path, out template);

    /// <summary>Returns false and keeps the previous template when the path has an entry already.</summary>
    public bool TryAdd(string path, SceneObject? template) => pool.TryAdd(path, template);

    public void UnloadAll() => pool.Clear();
}
