using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>The device's own sound player, which is independent of the game's sounds. Plays one file at a time.</summary>
static class DeviceSound
{
    static SoundSource? source;

    public static void Play(string path)
    {
        var clip = SoundFiles.Read(Path.GetFileNameWithoutExtension(path), File.ReadAllBytes(path));
        MainThread.Post(() =>
        {
            if (!source.Exists())
            {
                source = new SceneObject("Device sound").AddComponent<SoundSource>();
                Scenery.KeepAcrossScenes(source.SceneObject);
            }
            source.Clip = clip;
            source.Play();
        });
    }

    public static void Stop() => MainThread.Post(static () =>
    {
        if (source.Exists())
            source.Stop();
    });
}
