namespace Modules.Sound;

/// <summary>Plays sounds by their configuration. Observes only the limit for all sounds.</summary>
public sealed class IndependentSoundStrategy(PlaySoundStrategyModel model) : BaseSoundStrategy(model)
{
    protected override void CheckActiveSounds(SoundStrategyCommand command) => soundLimiter.CheckSoundLimit();

    protected override IAudioSourceWrapper CreateSound(SoundStrategyCommand command, Func<IAudioSourceWrapper, IAudioSourceWrapper> playSoundFunction)
    {
        if (!command.SoundConfig!.IsValidConfig && !silenceNoSoundExceptions)
            throw new InvalidOperationException("SoundConfig is invalid");
        var wrapper = sourceWrapperFactory.CreateWrapperFromConfig(
            command.SoundConfig, command.Position, ready => playSoundFunction(ready), command.FinishPlayCallback);
        activeSounds.Add(wrapper);
        return wrapper;
    }
}
