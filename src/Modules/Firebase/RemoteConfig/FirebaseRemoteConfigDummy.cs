namespace Modules.Firebase;

public sealed class FirebaseRemoteConfigDummy : IFirebaseRemoteConfig
{
    public event Action<bool>? OnRemoteConfigFetch;
    public bool IsDataFetched => false;

    public Task Initialize(ZqFirebaseSettings? settings)
    {
        OnRemoteConfigFetch?.Invoke(false);
        return Task.CompletedTask;
    }

    public float GetRemoteSettingsFloat(string key) => 0;
    public int GetRemoteSettingsInt(string key) => 0;
    public bool GetRemoteSettingsBool(string key) => false;
    public string GetRemoteSettingsString(string key) => "";
}
