using System.Numerics;

namespace Modules.Sound;

/// Prepares a wrapper from the pool for a sound, silent where the player wants silence.
public sealed class SourceWrapperFactory(IAudioSourcePool audioSourcePool, ISoundConditionManager soundConditionManager) : ISourceWrapperFactory
{
    public IAudioSourceWrapper CreateWrapperFromConfig(
        ISoundConfig soundConfig, Vector3 position, Action<IAudioSourceWrapper>? onCompleteInitialization, Action<IAudioSourceWrapper>? finishPlayCallback)
    {
        var wrapper = audioSourcePool.GetAudioSource();
        _ = wrapper.Initialize(soundConfig, position, onCompleteInitialization, finishPlayCallback);
        wrapper.IsMuted = !(wrapper.TypeOfSound == SoundType.Music ? soundConditionManager.IsMusicEnabled : soundConditionManager.IsSoundEnabled);
        return wrapper;
    }
}
