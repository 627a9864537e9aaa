using Brakkel.Engine;

namespace Modules.Sound;

/// What the strategies work with; the lists are the manager's.
public sealed record PlaySoundStrategyModel(
    bool SilenceNoSoundExceptions,
    ISourceWrapperFactory SourceWrapperFactory,
    ISoundLimiter SoundLimiter,
    ISoundDictionaryProvider DictionaryProvider,
    List<IAudioSourceWrapper> ActiveSounds,
    List<IAudioSourceWrapper> SoundsToRemove,
    SceneObject SoundSceneObject);
