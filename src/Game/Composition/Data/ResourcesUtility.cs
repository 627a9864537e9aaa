namespace Brakkel.Composition;

/// <summary>Helpers for authoring tools. The game has none of the assets that they look up, so the searches find nothing.</summary>
public static class ResourcesUtility
{
    /// <summary>Runs the action on all files below a folder. The files in its subfolders come before its own.</summary>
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
