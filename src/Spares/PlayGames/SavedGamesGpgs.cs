/*
 * Keeps the player's progress as a dictionary in memory and exchanges it with the cloud as one
 * JSON text. Call Initialize first: it signs the player in if needed and registers the callbacks
 * through which the device answers. Setters and getters work on the dictionary alone, while Save
 * sends all of it and LoadGameProgress leads to ProgressLoaded, which replaces all of it. Without
 * sign-in or permissions, requests to the cloud are skipped silently and raise no event.
 */
using System.Globalization;
using Modules.Platform;
using Newtonsoft.Json;

namespace Modules.Gpgs;

public sealed class SavedGamesGpgs(ISocialGpgs social) : ISavedGamesGpgs
{
    static readonly DeviceClass device = new("com.pandrel.ZqSocialGPGS.ZqSavedGamesGPGS");

    /// <summary>
    /// Replaced as a whole by each load, so values set between the request and its answer are lost.
    /// </summary>
    Dictionary<string, object> progress = [];
    bool isInitialized;

    public event Action<bool>? OnProgressLoad, OnProgressSaved;

    /// <summary>
    /// Before initialization the device isn't asked; after that, each read asks for the permissions
    /// again, so losing one takes effect at once.
    /// </summary>
    public bool IsAuthenticated => isInitialized && social.HasPermission(GooglePermission.DriveAppFolder) && social.HasPermission(GooglePermission.GamesLite);
    public bool IsLoaded { get; private set; }

    public void Initialize()
    {
        if (isInitialized)
            return;
        Call("ZqSavedGamesGPGSInit");
        // A player who isn't signed in leaves isInitialized false, so this method can run again:
        // from the callback below after a successful sign-in, or when a caller tries later.
        if (social.localUser is { authenticated: true })
        {
            CustomDebug.Log("SavedGamesGpgs initialized.");
            isInitialized = true;
            // Passed by position: the callback for saving comes first, the one for loading second.
            Call("ZqSavedGamesGPGSSetCallbacks", ZqAndroidJavaCallback.ProxyCallback(ProgressSaved), ZqAndroidJavaCallback.ProxyCallback(ProgressLoaded));
            return;
        }
        CustomDebug.Log("Try authenticate for initialize SavedGamesGpgs");
        social.localUser?.Authenticate(isSignedIn =>
        {
            if (isSignedIn)
                Initialize();
        });
    }

    public void SetBool(string key, bool value, bool isNeedSave = false) => Set(key, value, isNeedSave);
    public void SetFloat(string key, float value, bool isNeedSave = false) => Set(key, value, isNeedSave);
    public void SetDouble(string key, double value, bool isNeedSave = false) => Set(key, value, isNeedSave);
    public void SetInt(string key, int value, bool isNeedSave = false) => Set(key, value, isNeedSave);
    public void SetDateTime(string key, DateTime value, bool isNeedSave = false) => Set(key, value, isNeedSave);
    public void SetString(string key, string value, bool isNeedSave = false) => Set(key, value, isNeedSave);

    void Set(string key, object value, bool isNeedSave)
    {
        progress[key] = value;
        if (isNeedSave)
            Save();
    }

    public bool GetBool(string key, bool defaultValue = false) => GetValue(key, defaultValue);
    public float GetFloat(string key, float defaultValue = 0) => GetValue(key, defaultValue);
    public double GetDouble(string key, double defaultValue = 0) => GetValue(key, defaultValue);
    public int GetInt(string key, int defaultValue = 0) => GetValue(key, defaultValue);
    public DateTime GetDateTime(string key, DateTime defaultValue = default) => GetValue(key, defaultValue);
    /// <summary>
    /// A value of another type counts as missing: after SetInt("level", 3), GetString("level")
    /// gives the default.
    /// </summary>
    public string? GetString(string key, string? defaultValue = null) => progress.GetValueOrDefault(key) as string ?? defaultValue;

    /// <summary>
    /// Returns a value in the requested type. Numbers are converted, because they may come back from the cloud as another numeric type.
    /// </summary>
    T GetValue<T>(string key, T defaultValue) where T : struct
    {
        // Json.NET reads whole numbers as long and fractions as double. SetInt("level", 3)
        // therefore comes back as 3L, misses the first case for int and is converted to 3 by the
        // second; a stored 2.7 read by GetInt is rounded to 3. Bools are kept out on both sides,
        // because the conversion would turn true into 1. A missing key gives null and so the
        // default.
        try
        {
            return progress.GetValueOrDefault(key) switch
            {
                T value => value,
                ValueType value and not bool when defaultValue is not bool => (T)Convert.ChangeType(value, typeof(T), CultureInfo.InvariantCulture),
                _ => defaultValue,
            };
        }
        catch (Exception error) when (error is InvalidCastException or OverflowException)
        {
            // Reached, for example, when a long is too large for an int, or when a number is read
            // as a DateTime.
            return defaultValue;
        }
    }

    public bool HasKey(string key) => progress.ContainsKey(key);

    public void DeleteKey(string key)
    {
        // A key that doesn't exist causes no save.
        if (progress.Remove(key))
            Save();
    }

    /// <summary>
    /// Empties the local progress and saves the empty state, whereas DeleteGameProgress sends a
    /// request and leaves the dictionary as it is.
    /// </summary>
    public void DeleteAll()
    {
        if (progress.Count == 0)
            return;
        progress.Clear();
        Save();
    }

    public void Save()
    {
        // The change then stays in memory, and OnProgressSaved isn't raised.
        if (!IsAuthenticated)
            return;
        string json = JsonConvert.SerializeObject(progress);
        CustomDebug.Log("Save GameProgress " + json);
        Call("ZqSavedGamesGPGSSaveGameProgress", json);
    }

    public void LoadGameProgress() => Ask("Load GameProgress", "ZqSavedGamesGPGSLoadGameProgress");
    public void DeleteGameProgress() => Ask("Delete GameProgress", "ZqSavedGamesGPGSDeleteGameProgress");

    void Ask(string text, string method)
    {
        if (!IsAuthenticated)
            return;
        CustomDebug.Log(text);
        Call(method);
    }

    /// <summary>Called when saving has ended. If it has failed, the local progress is replaced by the one in the cloud.</summary>
    void ProgressSaved(bool isSaved)
    {
        CustomDebug.Log($"Gpgs: game progress saved {isSaved}");
        if (!isSaved)
        {
            // Marks the local values as not loaded until ProgressLoaded has accepted the answer to
            // the new request.
            IsLoaded = false;
            LoadGameProgress();
        }
        OnProgressSaved?.Invoke(isSaved);
    }

    void ProgressLoaded(string json)
    {
        CustomDebug.Log("Gpgs: json game progress loaded " + json);
        // An empty or unreadable text gives null, which empties the progress and counts as
        // failure. The text "{}" counts as loaded, with no keys.
        var loaded = NativeJson.Read<Dictionary<string, object>>(json);
        (IsLoaded, progress) = (false, loaded ?? []);
        // Handlers already see the new progress but still find IsLoaded false, so they must rely
        // on the argument they receive.
        OnProgressLoad?.Invoke(loaded is not null);
        IsLoaded = loaded is not null;
    }

    static void Call(string method, params object?[] arguments) => device.Call(method, arguments);
}
