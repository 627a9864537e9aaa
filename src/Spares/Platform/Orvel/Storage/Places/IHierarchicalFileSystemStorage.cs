namespace Modules.Orvel.Storage;

public interface IHierarchicalFileSystemStorage : IFileSystemStorage
{
    bool DirectoryExists(string path);
    void CreateDirectory(string path);
    /// <summary>Deletes the directory and everything in it.</summary>
    void DeleteDirectory(string path);
}
