using System.Collections;
using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Sound;

/// Once a frame, for the rest of the run: sends back to the pool what is over or shall be.
public sealed class SoundCompletionController
{
    readonly List<IAudioSourceWrapper> activeSounds, soundsToRemove;
    readonly IAudioSourcePool audioSourcePool;

    public SoundCompletionController(List<IAudioSourceWrapper> activeSounds, List<IAudioSourceWrapper> soundsToRemove, IAudioSourcePool audioSourcePool)
    {
        (this.activeSounds, this.soundsToRemove, this.audioSourcePool) = (activeSounds, soundsToRemove, audioSourcePool);
        Run().StartRoutine();
    }

    IEnumerator Run()
    {
        while (true)
        {
            FindDone();
            Retire();
            yield return null;
        }
    }

    void FindDone()
    {
        // Some lie on an object that has been destroyed since.
        activeSounds.RemoveAll(static sound => !sound.Exists());
        foreach (var sound in activeSounds)
        {
            sound.CustomUpdate(Clock.Delta);
            if (sound.IsDone)
                soundsToRemove.Add(sound);
        }
    }

    void Retire()
    {
        // Callbacks may stop more sounds: the list grows while it is read.
        for (int i = 0; i < soundsToRemove.Count; i++)
        {
            var sound = soundsToRemove[i];
            if (!activeSounds.Remove(sound) || !sound.Exists())
                continue;
            try
            {
                sound.FinishPlayCallback?.Invoke(sound);
            }
            catch (Exception error)
            {
                // A listener's fault must not keep the next sounds from ending.
                Log.Exception(error, sound);
            }
            if (sound.Exists())
                audioSourcePool.DisposeSource(sound);
        }
        soundsToRemove.Clear();
    }
}
