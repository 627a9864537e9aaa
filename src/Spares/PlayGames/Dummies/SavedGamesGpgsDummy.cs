/*
 * Drops what is written and answers reads with the default of the type, so callers need no check
 * for the store. Nothing is kept between calls, and a value just set can't be read back.
 * IsAuthenticated and IsLoaded stay false, which is how a caller can tell that no progress will
 * arrive.
 */
namespace Modules.Gpgs;

/// <summary>Replaces the saved progress in builds for stores other than Google Play. Even ignores the default values that callers pass.</summary>
sealed class SavedGamesGpgsDummy : ISavedGamesGpgs
{
    /// <summary>
    /// The empty accessors keep no handler, so code that waits for this event before going on would
    /// wait forever.
    /// </summary>
    public event Action<bool>? OnProgressLoad { add { } remove { } }
    public event Action<bool>? OnProgressSaved { add { } remove { } }
    public bool IsAuthenticated => false;
    public bool IsLoaded => false;
    public void Initialize() { }
    public void SetBool(string key, bool value, bool isNeedSave = false) { }
    public void SetFloat(string key, float value, bool isNeedSave = false) { }
    public void SetDouble(string key, double value, bool isNeedSave = false) { }
    public void SetInt(string key, int value, bool isNeedSave = false) { }
    public void SetDateTime(string key, DateTime value, bool isNeedSave = false) { }
    public void SetString(string key, string value, bool isNeedSave = false) { }
    public bool GetBool(string key, bool defaultValue = false) => false;
    public float GetFloat(string key, float defaultValue = 0) => 0;
    public double GetDouble(string key, double defaultValue = 0) => 0;
    /// <summary>
    /// GetInt("level", 5) gives 0 here, not 5, so callers must cope with zero even where they pass
    /// a fallback.
    /// </summary>
    public int GetInt(string key, int defaultValue = 0) => 0;
    public DateTime GetDateTime(string key, DateTime defaultValue = default) => default;
    public string? GetString(string key, string? defaultValue = null) => null;
    public bool HasKey(string key) => false;
    public void DeleteKey(string key) { }
    public void DeleteAll() { }
    public void Save() { }
    public void LoadGameProgress() { }
    public void DeleteGameProgress() { }
}
