namespace Brakkel.Engine;

/// A file in the data folder that the running game holds locked: two games would write over each other's progress.
/// The system frees it however the game ends.
public sealed class SoleGame : IDisposable
{
    /// How systems say that somebody else holds a file: Windows, Linux, macOS.
    const int HeldOnWindows = unchecked((int)0x80070020), HeldOnLinux = 11, HeldOnMac = 35;

    const string FileName = "running";

    readonly FileStream? file;

    SoleGame(FileStream? file) => this.file = file;

    /// Null while another game plays on the same folder. A folder that cannot be written has nothing to lose.
    public static SoleGame? Begin()
    {
        try
        {
            return new(new FileStream(Path.Combine(Folders.Data, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException error) when (error.HResult is HeldOnWindows or HeldOnLinux or HeldOnMac)
        {
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return new(null);
        }
    }

    /// Whoever clears the folder leaves this file alone.
    public static bool IsLock(string path) => Path.GetFileName(path) == FileName;

    public void Dispose() => file?.Dispose();
}
