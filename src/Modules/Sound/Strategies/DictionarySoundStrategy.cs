namespace Modules.Sound;

/// <summary>Plays sounds by key. Observes the limit for each key and the limit for all sounds.</summary>
public sealed class DictionarySoundStrategy(PlaySoundStrategyModel model) : BaseSoundStrategy(model)
{
    readonly ISoundDictionaryProvider dictionaryProvider = model.DictionaryProvider;
    readonly Dictionary<string, List<IAudioSourceWrapper>> activeSoundsByKey = [];

    protected override void CheckActiveSounds(SoundStrategyCommand command)
    {
        soundLimiter.CheckSoundLimit();
        if (activeSoundsByKey.TryGetValue(command.Key!, out var sounds))
            soundLimiter.CheckDictionaryLimit(command.Key!, sounds);
    }

    protected override IAudioSourceWrapper? CreateSound(SoundStrategyCommand command, Func<IAudioSourceWrapper, IAudioSourceWrapper> playSoundFunction)
    {
        string key = command.Key!;
        if (!dictionaryProvider.TryGetSoundConfig(key, out var config))
            return silenceNoSoundExceptions ? null : throw new KeyNotFoundException($"Sound with key {key} not found");
        if (!config.IsValidConfig && !silenceNoSoundExceptions)
            throw new InvalidOperationException($"SoundConfig with key {key} has no sound");
        if (!activeSoundsByKey.TryGetValue(key, out var sounds))
            activeSoundsByKey[key] = sounds = [];
        var wrapper = sourceWrapperFactory.CreateWrapperFromConfig(
            config, command.Position, ready => playSoundFunction(ready), command.FinishPlayCallback + (done => sounds.Remove(done)));
        activeSounds.Add(wrapper);
        sounds.Add(wrapper);
        return wrapper;
    }
}
