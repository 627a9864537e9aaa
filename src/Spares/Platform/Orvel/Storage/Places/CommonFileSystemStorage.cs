namespace Modules.Orvel.Storage;

/// <summary>The files of this machine. Only `GetRootPath` requires a running application host.</summary>
public sealed class CommonFileSystemStorage : IHierarchicalFileSystemStorage
{
    public string GetRootPath(StorageScope scope) => AppHost.Instance!.StorageService.GetScopeLocation(scope);
    public bool FileExists(string path) => File.Exists(path);
    public Stream CreateFile(string path) => File.Create(path);
    public Stream OpenFile(string path) => File.OpenRead(path);
    public void DeleteFile(string path) => File.Delete(path);
    public void CopyFile(string source, string destination) => File.Copy(source, destination);
    public void MoveFile(string source, string destination) => File.Move(source, destination);
    public bool DirectoryExists(string path) => Directory.Exists(path);
    public void CreateDirectory(string path) => Directory.CreateDirectory(path);
    public void DeleteDirectory(string path) => Directory.Delete(path, recursive: true);
}
