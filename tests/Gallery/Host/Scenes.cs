using Brakkel.Composition;
using Brakkel.Engine;
using Modules;

namespace Brakkel.Gallery;

/// <summary>All scenes of the gallery.</summary>
public static class Scenes
{
    public static readonly IReadOnlyList<GalleryScene> All =
        [.. typeof(Scenes).Assembly.GetTypes().Where(t => !t.IsAbstract && t.IsSubclassOf(typeof(GalleryScene)))
            .Where(t => t.GetConstructor(Type.EmptyTypes) is not null).Select(t => (GalleryScene)Activator.CreateInstance(t)!).Concat(FilledView.All).OrderBy(s => s.Name, StringComparer.Ordinal)];

    /// <summary>Finds a scene by its name or a part of it, ignoring case. Throws when there is none.</summary>
    public static GalleryScene Find(string name) =>
        All.FirstOrDefault(s => s.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
        ?? All.FirstOrDefault(s => s.Name.Contains(name, StringComparison.OrdinalIgnoreCase))
        ?? AllScreensScene.Find(name)
        ?? throw new ArgumentException($"No scene is named '{name}'; --list names them all.");

    /// <summary>Starts a scene as if nothing had run before.</summary>
    public static void Open(GalleryScene scene)
    {
        StaticState.Reset();
        Fill(scene);
    }

    public static void Fill(GalleryScene scene)
    {
        GameContent.Register();
        SpareModules.Register();
        Scenery.Open(scene.Name, scene.Open);
        if (Camera.Main is null)
            GalleryScene.Look();
    }
}
