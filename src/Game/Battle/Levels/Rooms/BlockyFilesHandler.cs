using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>Finds templates of blocks on the disk, for authors who fill the catalogue of blocks. All returned paths use forward slashes.</summary>
public static class BlockyFilesHandler
{
    const string TemplatesEnding = ".json";

    /// <summary>Returns the paths of all templates in a folder, without the part up to the last `basePathKey` and without the extension.</summary>
    public static string[] GetResourcesFilesPaths(string path, string basePathKey) =>
        Directory.Exists(path) ? [.. Directory.GetFiles(path, "*" + TemplatesEnding).Order(StringComparer.Ordinal).Select(f => Cut(SlashFix(f), basePathKey))] : [];

    static string Cut(string file, string basePathKey) => file[(file.LastIndexOf(basePathKey, StringComparison.Ordinal) + basePathKey.Length + 1)..file.LastIndexOf('.')];

    public static string[] GetSubDirectoriesPaths(string path) => [.. Directory.GetDirectories(path).Order(StringComparer.Ordinal).Select(SlashFix)];
    public static string[] GetSubDirectoriesNames(string path) => [.. GetSubDirectoriesPaths(path).Select(d => d[(d.LastIndexOf('/') + 1)..])];
    public static string ResourcesToAbsolutePath(string path) => SlashFix(Path.Combine(ContentFiles.Root, path));
    public static string SlashFix(string path) => path.Replace('\\', '/');
}
