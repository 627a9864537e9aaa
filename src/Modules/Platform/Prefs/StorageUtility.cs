namespace Modules.Platform;

/// <summary>Stores texts by key, in the preferences.</summary>
public sealed class StorageUtility
{
    public interface IStorage
    {
        void Initialize();
        string Load(string key);
        void Save(string key, string value);
        void Remove(string key);
    }

    static StorageUtility? instance;
    readonly IStorage concreteStorage = new AndroidPlayerPrefsStorage();

    StorageUtility() => concreteStorage.Initialize();

    public static StorageUtility Instance => instance ??= new();

    public string Load(string key) => concreteStorage.Load(key);
    public void Save(string key, string value) => concreteStorage.Save(key, value);
    public void Remove(string key) => concreteStorage.Remove(key);
}
