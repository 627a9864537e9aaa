namespace Brakkel.Composition;

/// Helpers of authoring tools; what they look up there, the game does not have.
public static class ResourcesUtility
{
    /// The files of the deepest folders come first.
    public static void PerformActionOnFilesRecursively(string rootDir, Action<string> action)
    {
        foreach (string folder in Directory.GetDirectories(rootDir))
            PerformActionOnFilesRecursively(folder, action);
        foreach (string file in Directory.GetFiles(rootDir))
            action(file);
    }

    public static T? FindInstance<T>(string path) where T : class => null;
    public static T[] LoadAllObjects<T>() where T : class => [];
    public static T[] LoadAssetsByType<T>(T t) where T : class => [];
}
