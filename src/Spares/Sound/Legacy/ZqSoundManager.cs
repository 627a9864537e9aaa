using System.Numerics;
using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// <summary>
/// Plays sound files through the device's own player, each with an id. A desktop has no such player, so nothing is played
/// and no event is ever raised.
/// </summary>
public static class ZqSoundManager
{
    const int SOURCE_AMOUNT = 28;

    static bool initialized;

    /// <summary>Raised with the id of the stopped sound, or with the text of the error.</summary>
    public static event Action<string>? OnStoppedSound, OnErrorSound;

    public delegate void ZqCallbackDelegate(string text);

    public static void Initialize()
    {
        if (initialized)
            return;
        initialized = true;
        StaticState.Register(static () => initialized = false);
        ZqSoundsManagerInit(SOURCE_AMOUNT, OnStoppedSoundCallback, OnErrorSoundCallback);
    }

    public static void PlaySound(string fileName) => PlaySound(fileName, fileName, 1, 1, false, Vector3.Zero, 1, 500, 1);

    public static void PlaySound(string uid, string filePath, float volume, float pitch, bool looped, Vector3 position, float minDistance, float maxDistance, float rolloff)
    {
        Initialize();
        ZqSoundsManagerPlaySound(uid, filePath, volume, pitch, looped, position.X, position.Y, position.Z, minDistance, maxDistance, rolloff);
    }

    public static void UpdateSound(string uid, float volume, float pitch, bool looped, Vector3 position, float minDistance, float maxDistance, float rolloff)
    {
        Initialize();
        ZqSoundsManagerUpdateSound(uid, volume, pitch, looped, position.X, position.Y, position.Z, minDistance, maxDistance, rolloff);
    }

    public static void StopSound(string uid)
    {
        Initialize();
        ZqSoundsManagerStopSound(uid);
    }

    public static void PauseSound(string uid, bool pause)
    {
        Initialize();
        ZqSoundsManagerPauseSound(uid, pause);
    }

    public static void SetListenerPosition(Vector3 position)
    {
        Initialize();
        ZqSoundsManagerSetListenerPosition(position.X, position.Y, position.Z);
    }

    public static void OnStoppedSoundCallback(string uid) => OnStoppedSound?.Invoke(uid);

    public static void OnErrorSoundCallback(string error)
    {
        CustomDebug.LogError(error);
        OnErrorSound?.Invoke(error);
    }

    // On a device with its own player, the following methods call it.
    static void ZqSoundsManagerInit(int sources, ZqCallbackDelegate callbackStop, ZqCallbackDelegate callbackError) { }
    static void ZqSoundsManagerPlaySound(
        string uid, string filePath, float volume, float pitch, bool looped, float x, float y, float z, float minDistance, float maxDistance, float rolloff) { }
    static void ZqSoundsManagerUpdateSound(
        string uid, float volume, float pitch, bool looped, float x, float y, float z, float minDistance, float maxDistance, float rolloff) { }
    static void ZqSoundsManagerStopSound(string uid) { }
    static void ZqSoundsManagerPauseSound(string uid, bool pause) { }
    static void ZqSoundsManagerSetListenerPosition(float x, float y, float z) { }
}
