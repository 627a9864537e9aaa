using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>Creates scene objects from templates, which are given by path, by link or directly.</summary>
public class AssetServiceBase(TemplateCache? pool = null)
{
    public SceneObject? LoadTemplate(string path) => Load(path, () => Assets.Load<SceneObject>(path));
    public SceneObject? LoadTemplate(AssetLink link) => Load(link.FullPath, () => link.GetAsset() as SceneObject);
    public SceneObject? GetTemplate(string path) => LoadTemplate(path);

    SceneObject? Load(string key, Func<SceneObject?> load)
    {
        if (pool?.TryGet(key, out var known) == true)
            return known;
        var template = load();
        pool?.TryAdd(key, template);
        return template;
    }

    public SceneObject Instantiate(string path, Transform? parent) => Instantiate(LoadTemplate(path)!, parent);
    public SceneObject Instantiate(AssetLink link, Transform? parent) => Instantiate(LoadTemplate(link)!, parent);
    public SceneObject Instantiate(SceneObject template, Transform? parent) => Scenery.Instantiate(template, parent);

    /// <summary>Creates an object and returns its component. Returns null, with an error in the log, when there is no template.</summary>
    public T? Instantiate<T>(string path, Transform? parent) where T : Component => Instantiate<T>(LoadTemplate(path), path, parent);
    public T? Instantiate<T>(AssetLink link, Transform? parent) where T : Component => Instantiate<T>(LoadTemplate(link), link.FullPath, parent);

    static T? Instantiate<T>(SceneObject? template, string path, Transform? parent) where T : Component
    {
        if (template is not null)
            return Instantiate<T>(template, parent);
        CustomDebug.LogError("[AssetServiceBase] Instantiate error : prefab not found in path " + path);
        return null;
    }

    public static T Instantiate<T>(SceneObject template, Transform? parent) where T : Component =>
        Scenery.Instantiate(template, parent).GetComponent<T>() ?? throw new InvalidOperationException($"'{template.Name}' has no {typeof(T).Name}.");
}
