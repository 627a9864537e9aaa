using Brakkel.Engine;

namespace Modules.Platform;

/// The device's own player: one file at a time, whatever the game does with its sounds.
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
