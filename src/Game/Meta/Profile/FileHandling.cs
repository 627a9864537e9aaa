using Brakkel.Engine;

namespace Brakkel.Meta;

/// <summary>File operations that report failures instead of throwing exceptions.</summary>
public static class FileHandling
{
    public static bool CreateDirectoryIfDoesntExistAndWriteAllText(string path, string contents, out Exception? exception)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            SafeFile.Write(path, contents);
            exception = null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error.Message);
            exception = error;
        }
        return exception is null;
    }

    public static void DeleteIfExists(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error.Message);
        }
    }
}
