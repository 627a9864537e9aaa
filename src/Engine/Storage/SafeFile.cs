namespace Brakkel.Engine;

/// Files that survive a crash or a lost plug: a new one takes the place of the old in one step, and the old one is kept.
public static class SafeFile
{
    const string New = ".new", Former = ".backup";

    /// The place of the file that the last write replaced.
    public static string Backup(string path) => path + Former;

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        string next = path + New;
        using (var file = new FileStream(next, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        if (File.Exists(path))
            File.Replace(next, path, Backup(path), ignoreMetadataErrors: true);
        else
            File.Move(next, path, overwrite: true);
    }

    public static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    /// Moves a file that cannot be read to a name of its own, so that nothing overwrites it. Gives the new name.
    public static string SetAside(string path)
    {
        string aside = $"{path}.{Clock.UtcNow:yyyyMMdd-HHmmss}.damaged";
        for (int i = 2; File.Exists(aside); i++)
            aside = $"{path}.{Clock.UtcNow:yyyyMMdd-HHmmss}-{i}.damaged";
        File.Move(path, aside);
        return aside;
    }
}
