using Brakkel.Engine;
using Modules.Orvel.Serialization;
using FilePath = System.IO.Path;

namespace Modules.Orvel.Storage;

/// <summary>A data source that stores its record in a separate file.</summary>
public class FileSystemDataSource<T> : DataSource<T> where T : DataModel, new()
{
    string absolutePath = "";
    /// <summary>Whether the actual file existed but couldn't be read when the record was last loaded.</summary>
    bool isDamaged;

    public FileSystemDataSource(string path, IFileSystemStorage storage, ISerializer serializer, StorageScope scope, DataSourceBackupMode backupMode)
        : this(null, path, storage, serializer, scope, backupMode) { }

    /// <summary>A relative path is based on the folder of the scope, or on the program's working directory if the scope is undefined.</summary>
    public FileSystemDataSource(string? identifier, string path, IFileSystemStorage storage, ISerializer serializer, StorageScope scope, DataSourceBackupMode backupMode) : base(identifier)
    {
        if (string.IsNullOrWhiteSpace(path))
            throw new ArgumentNullException(nameof(path));
        ArgumentNullException.ThrowIfNull(storage);
        ArgumentNullException.ThrowIfNull(serializer);
        (Path, Storage, Serializer, BackupMode) = (path, storage, serializer, backupMode);
        Scope = FilePath.IsPathRooted(path) ? StorageScope.Undefined : scope;
        if (Scope == StorageScope.Undefined)
            absolutePath = path;
    }

    public string Path { get; }
    public StorageScope Scope { get; }
    public DataSourceBackupMode BackupMode { get; }
    public ISerializer Serializer { get; }
    public IFileSystemStorage Storage { get; }

    bool HasBackup => BackupMode switch
    {
        DataSourceBackupMode.Disabled => false,
        DataSourceBackupMode.KeepPreviousCopy => true,
        _ => throw new NotSupportedException($"Backup mode '{BackupMode}' is not supported."),
    };

    public override bool IsExists => Exists(DataSourceFileKind.Actual) || HasBackup && Exists(DataSourceFileKind.Backup);

    public bool Exists(DataSourceFileKind kind) => Storage.FileExists(GetPath(kind));

    public override void Delete()
    {
        if (HasBackup)
        {
            Delete(DataSourceFileKind.Temp);
            Delete(DataSourceFileKind.Actual);
            Delete(DataSourceFileKind.Backup);
        }
        else
            Delete(DataSourceFileKind.Actual);
    }

    public void Delete(DataSourceFileKind kind)
    {
        // Deleting would throw if the folder doesn't exist yet.
        if (Exists(kind))
            Storage.DeleteFile(GetPath(kind));
    }

    /// <summary>Reads the record from one of the files without loading it into this source. Returns null if it can't be read.</summary>
    public T? Peek(DataSourceFileKind kind)
    {
        var model = DataSourceUtilities.ConvertToDataModel<T>(Read(GetPath(kind)));
        model?.OnAfterLoad();
        return model;
    }

    string GetPath(DataSourceFileKind kind)
    {
        if (absolutePath.Length == 0)
            absolutePath = FilePath.Combine(Storage.GetRootPath(Scope), Path);
        if (!HasBackup || kind == DataSourceFileKind.Actual)
            return absolutePath;
        string ending = kind switch
        {
            DataSourceFileKind.Backup => "bak",
            DataSourceFileKind.Temp => "tmp",
            _ => throw new NotSupportedException($"File kind '{kind}' is not supported."),
        };
        return FilePath.Combine(FilePath.GetDirectoryName(absolutePath) ?? "", $"{FilePath.GetFileNameWithoutExtension(absolutePath)}_{ending}{FilePath.GetExtension(absolutePath)}");
    }

    protected override object? LoadDataModel()
    {
        object? data = Read(GetPath(DataSourceFileKind.Actual));
        isDamaged = data is null && Exists(DataSourceFileKind.Actual);
        return data ?? (HasBackup ? Read(GetPath(DataSourceFileKind.Backup)) : null);
    }

    protected override bool SaveDataModel(T model)
    {
        string actual = GetPath(DataSourceFileKind.Actual);
        if (!HasBackup)
        {
            KeepDamaged(actual);
            return Write(actual, model);
        }
        string backup = GetPath(DataSourceFileKind.Backup), temp = GetPath(DataSourceFileKind.Temp);
        if (!Write(temp, model))
            return false;
        KeepDamaged(actual);
        if (Storage.FileExists(actual))
        {
            Storage.DeleteFile(backup);
            Storage.MoveFile(actual, backup);
        }
        Storage.MoveFile(temp, actual);
        return true;
    }

    /// <summary>Renames a damaged file, so that its data may still be rescued and it doesn't replace a good backup.</summary>
    void KeepDamaged(string actual)
    {
        if (isDamaged && Storage.FileExists(actual))
        {
            string aside = actual + ".damaged";
            Storage.DeleteFile(aside);
            Storage.MoveFile(actual, aside);
        }
        isDamaged = false;
    }

    bool Write(string path, T model)
    {
        try
        {
            if (Storage is IHierarchicalFileSystemStorage folders && FilePath.GetDirectoryName(path) is { Length: > 0 } folder && !folders.DirectoryExists(folder))
                folders.CreateDirectory(folder);
            using var file = Storage.CreateFile(path);
            if (Serializer is IStreamSerializer bytes)
                bytes.Serialize(file, model);
            else if (Serializer is IStringSerializer text)
            {
                using var writer = new StreamWriter(file);
                writer.Write(text.Serialize(model));
            }
            else
            {
                Log.Error($"Unsupported serializer type: {Serializer.GetType().FullName}");
                return false;
            }
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"Failed to {(error is IOException ? "save" : "serialize object to")} file '{path}'. See below for details.");
            Log.Exception(error);
            return false;
        }
    }

    object? Read(string path)
    {
        if (!Storage.FileExists(path))
            return null;
        try
        {
            using var file = Storage.OpenFile(path);
            object? data;
            if (Serializer is IStreamSerializer bytes)
                data = bytes.Deserialize(file, DataModelType);
            else if (Serializer is IStringSerializer text)
            {
                using var reader = new StreamReader(file);
                data = text.Deserialize(reader.ReadToEnd(), DataModelType);
            }
            else
            {
                Log.Error($"Unsupported serializer type: {Serializer.GetType().FullName}");
                return null;
            }
            return data ?? throw new InvalidDataException("There is no record in it.");
        }
        catch (Exception error)
        {
            Log.Error($"Failed to {(error is IOException ? "load" : "deserialize object from")} file '{path}'. See below for details.");
            Log.Exception(error);
            return null;
        }
    }
}
