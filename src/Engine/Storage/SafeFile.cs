namespace Brakkel.Engine;

/// Files that survive a crash or a lost plug: a new one takes the place of the old in one step, and the old one is kept.
public static class SafeFile
{
    const string New = ".new", Former = ".backup";

    /// Another program, such as a virus scanner or a backup, may hold a file for a moment: so often, and so many milliseconds apart, it is tried again.
    const int Tries = 30, Pause = 50;

    /// Files that could neither be used nor moved away. Nothing takes their place.
    static readonly HashSet<string> stuck = [];

    /// The place of the file that the last write replaced.
    public static string Backup(string path) => path + Former;

    public static byte[] Read(string path)
    {
        for (int left = Tries; ; left--)
            try
            {
                return File.ReadAllBytes(path);
            }
            catch (Exception error) when (left > 0 && IsHeld(error))
            {
                Thread.Sleep(Pause);
            }
    }

    static bool IsHeld(Exception error) => error is UnauthorizedAccessException or IOException and not (FileNotFoundException or DirectoryNotFoundException);

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        Free(path);
        Free(Backup(path));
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

    /// Moves a file that cannot be used to a name of its own, so that nothing overwrites it. Where that fails, each write tries it again first.
    public static void SetAside(string path, string reason)
    {
        try
        {
            Log.Error($"{path} cannot be used ({reason}) and is kept as {Move(path)}.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (stuck.Count == 0)
                StaticState.Register(stuck.Clear);
            stuck.Add(path);
            Log.Error($"{path} cannot be used ({reason}) nor moved ({error.Message}). Nothing is written in its place.");
        }
    }

    static void Free(string path)
    {
        if (stuck.Contains(path) && File.Exists(path))
            Move(path);
        stuck.Remove(path);
    }

    static string Move(string path)
    {
        string aside = $"{path}.{Clock.UtcNow:yyyyMMdd-HHmmss}.damaged";
        for (int i = 2; File.Exists(aside); i++)
            aside = $"{path}.{Clock.UtcNow:yyyyMMdd-HHmmss}-{i}.damaged";
        File.Move(path, aside);
        return aside;
    }
}
