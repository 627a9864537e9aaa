namespace Modules.Orvel.Storage;

public interface IFileSystemStorage
{
    string GetRootPath(StorageScope scope);
    bool FileExists(string path);
    /// To write in; what was there is gone.
    Stream CreateFile(string path);
    /// To read from.
    Stream OpenFile(string path);
    /// The file may be missing, its folder not.
    void DeleteFile(string path);

    // Neither replaces a file.
    void CopyFile(string source, string destination);
    void MoveFile(string source, string destination);
}
