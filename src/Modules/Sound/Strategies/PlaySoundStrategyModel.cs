using Brakkel.Engine;

namespace Modules.Sound;

/// <summary>The objects that the strategies need. The lists are shared with the sound manager.</summary>
public sealed record PlaySoundStrategyModel(
    bool SilenceNoSoundExceptions,
    ISourceWrapperFactory SourceWrapperFactory,
    ISoundLimiter SoundLimiter,
    ISoundDictionaryProvider DictionaryProvider,
    List<IAudioSourceWrapper> ActiveSounds,
    List<IAudioSourceWrapper> SoundsToRemove,
    SceneObject SoundSceneObject);
