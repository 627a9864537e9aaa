namespace Modules.Orvel.Storage;

public interface IHierarchicalFileSystemStorage : IFileSystemStorage
{
    bool DirectoryExists(string path);
    void CreateDirectory(string path);
    /// With all that is in it.
    void DeleteDirectory(string path);
}
