namespace Modules.Orvel.Storage;

/// <summary>The base class of data sources. Without an identifier, a source is named after the class of its record.</summary>
public abstract class DataSource<T>(string? identifier) : IDataSource<T> where T : DataModel, new()
{
    public virtual T? DataModel { get; private set; }
    DataModel? IDataSource.DataModel => DataModel;
    public virtual string Identifier { get; } = string.IsNullOrEmpty(identifier) ? DataSourceUtilities.GetIdentifierFromType<T>() : identifier;
    public virtual Type DataModelType => typeof(T);
    public virtual bool IsLoaded => DataModel is not null;
    public abstract bool IsExists { get; }

    public virtual void Load()
    {
        if (IsLoaded)
            return;
        var model = DataSourceUtilities.ConvertToDataModel<T>(LoadDataModel()) ?? new T();
        model.OnAfterLoad();
        model.DataSource = this;
        DataModel = model;
    }

    public virtual bool Save()
    {
        if (DataModel is not { } model)
            return false;
        model.OnBeforeSave();
        return SaveDataModel(model);
    }

    public virtual void Close(bool save)
    {
        if (save)
            Save();
        DataModel = null;
    }

    /// <summary>Reads the stored data. Returns null if there is none or it can't be read.</summary>
    protected abstract object? LoadDataModel();
    protected abstract bool SaveDataModel(T model);
    public abstract void Delete();
}
