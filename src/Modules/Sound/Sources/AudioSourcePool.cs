using Brakkel.Engine;

namespace Modules.Sound;

/// Lends the first wrapper that rests, and makes another when none does.
public sealed class AudioSourcePool : IAudioSourcePool
{
    readonly AudioSourceWrapper audioSourceWrapperTemplate;
    readonly SceneObject soundSceneObject;
    readonly List<AudioSourceWrapper> audioSourceWrappers;

    public AudioSourcePool(AudioSourcePoolModel model)
    {
        (audioSourceWrapperTemplate, soundSceneObject) = (model.AudioSourceWrapperTemplate, model.SoundSceneObject);
        audioSourceWrappers = new(model.StartPoolSize);
        CreatePool(model.StartPoolSize);
    }

    void CreatePool(int startPoolSize)
    {
        for (int i = 0; i < startPoolSize; i++)
            Create();
    }

    AudioSourceWrapper Create()
    {
        var made = Scenery.Instantiate(audioSourceWrapperTemplate, soundSceneObject.Transform);
        made.SetSceneObjectState(false);
        audioSourceWrappers.Add(made);
        return made;
    }

    public IAudioSourceWrapper GetAudioSource()
    {
        // Those that moved away with a character or a projectile may have gone with it.
        audioSourceWrappers.RemoveAll(static w => !w.Exists());
        var free = audioSourceWrappers.Find(static w => !w.IsObjectActive) ?? Create();
        free.SetSceneObjectState(true);
        return free;
    }

    public void DisposeSource(IAudioSourceWrapper audioSourceWrapper)
    {
        audioSourceWrapper.ResetValues();
        // It may have flown along with something.
        var place = audioSourceWrapper.Source.Transform;
        if (place.Parent != soundSceneObject.Transform)
            place.SetParent(soundSceneObject.Transform, keepsWorldPlace: false);
        audioSourceWrapper.SetSceneObjectState(false);
    }
}
