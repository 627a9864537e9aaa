namespace Modules.Platform;

/// <summary>Stores texts in the preferences.</summary>
public class AndroidPlayerPrefsStorage : StorageUtility.IStorage
{
    public void Initialize() { }
    public string Load(string key) => CustomPlayerPrefs.GetString(key);
    public void Save(string key, string value) => CustomPlayerPrefs.SetString(key, value);
    public void Remove(string key) => CustomPlayerPrefs.DeleteKey(key);
}
