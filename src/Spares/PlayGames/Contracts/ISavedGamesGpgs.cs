namespace Modules.Gpgs;

/// <summary>Saved progress that is shared between the player's devices, as values by key. It is available once it has been loaded.</summary>
public interface ISavedGamesGpgs
{
    /// <summary>Raised with true if the operation succeeded.</summary>
    event Action<bool>? OnProgressLoad, OnProgressSaved;

    bool IsAuthenticated { get; }
    bool IsLoaded { get; }

    /// <summary>Prepares the saved progress for use, and signs the player in if necessary.</summary>
    void Initialize();

    void SetBool(string key, bool value, bool isNeedSave = false);
    void SetFloat(string key, float value, bool isNeedSave = false);
    void SetDouble(string key, double value, bool isNeedSave = false);
    void SetInt(string key, int value, bool isNeedSave = false);
    void SetDateTime(string key, DateTime value, bool isNeedSave = false);
    void SetString(string key, string value, bool isNeedSave = false);

    bool GetBool(string key, bool defaultValue = false);
    float GetFloat(string key, float defaultValue = 0);
    double GetDouble(string key, double defaultValue = 0);
    int GetInt(string key, int defaultValue = 0);
    DateTime GetDateTime(string key, DateTime defaultValue = default);
    string? GetString(string key, string? defaultValue = null);

    bool HasKey(string key);
    void DeleteKey(string key);
    void DeleteAll();

    void Save();
    void LoadGameProgress();
    void DeleteGameProgress();
}
