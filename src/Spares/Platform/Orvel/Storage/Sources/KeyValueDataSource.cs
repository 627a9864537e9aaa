using Brakkel.Engine;
using Modules.Orvel.Serialization;

namespace Modules.Orvel.Storage;

/// <summary>A data source that stores its record as a single text in a key-value storage.</summary>
public class KeyValueDataSource<T> : DataSource<T> where T : DataModel, new()
{
    public KeyValueDataSource(string key, IKeyValueStorage storage, ISerializer serializer) : this(null, key, storage, serializer) { }

    public KeyValueDataSource(string? identifier, string key, IKeyValueStorage storage, ISerializer serializer) : base(identifier)
    {
        if (string.IsNullOrWhiteSpace(key))
            throw new ArgumentNullException(nameof(key));
        ArgumentNullException.ThrowIfNull(storage);
        ArgumentNullException.ThrowIfNull(serializer);
        (Key, Storage, Serializer) = (key, storage, serializer);
    }

    public string Key { get; }
    public ISerializer Serializer { get; }
    public IKeyValueStorage Storage { get; }

    public override bool IsExists => Storage.ContainsKey(Key);
    public override void Delete() => Storage.Remove(Key);

    /// <summary>Reads the record without loading it into this source. Returns null if it can't be read.</summary>
    public T? Peek()
    {
        var model = DataSourceUtilities.ConvertToDataModel<T>(LoadDataModel());
        model?.OnAfterLoad();
        return model;
    }

    protected override object? LoadDataModel()
    {
        if (!Storage.TryGetValue(Key, out string? value))
            return null;
        try
        {
            if (Serializer is IStringSerializer text)
                return text.Deserialize(value, DataModelType);
            if (Serializer is IStreamSerializer bytes)
                return bytes.Deserialize(new MemoryStream(Convert.FromBase64String(value)), DataModelType);
            Log.Error($"Unsupported serializer type: {Serializer.GetType().FullName}");
        }
        catch (Exception error)
        {
            Log.Error($"Failed to deserialize object from data by key '{Key}'. See below for details.");
            Log.Exception(error);
        }
        return null;
    }

    protected override bool SaveDataModel(T model)
    {
        try
        {
            if (Serializer is IStringSerializer text)
                Storage[Key] = text.Serialize(model);
            else if (Serializer is IStreamSerializer bytes)
            {
                using var memory = new MemoryStream();
                bytes.Serialize(memory, model);
                Storage[Key] = Convert.ToBase64String(memory.ToArray());
            }
            else
            {
                Log.Error($"Unsupported serializer type: '{Serializer.GetType().FullName}'");
                return false;
            }
            Storage.Save();
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"Failed to serialize object for key '{Key}'. See below for details.");
            Log.Exception(error);
            return false;
        }
    }
}
