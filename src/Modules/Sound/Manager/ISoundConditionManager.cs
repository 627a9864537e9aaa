namespace Modules.Sound;

/// <summary>Enables, mutes, pauses and stops sounds.</summary>
public interface ISoundConditionManager
{
    bool IsSoundEnabled { get; set; }
    bool IsMusicEnabled { get; set; }
    bool IsMutedGlobally { set; }

    /// <summary>Stops a sound. Returns false if it isn't playing.</summary>
    bool Stop(IAudioSourceWrapper wrapper);
    void StopAll();
    void Mute(IAudioSourceWrapper wrapper, string? reason);
    void MuteAll(string? reason);
    void Unmute(IAudioSourceWrapper wrapper, string? reason);
    void UnmuteAll(string? reason);
    void SetMuted(IAudioSourceWrapper wrapper, bool isMuted, string? reason);
    void SetMutedAll(bool isMuted, string? reason);
    void Pause(IAudioSourceWrapper wrapper, string? reason);
    void PauseAll(string? reason);
    void Unpause(IAudioSourceWrapper wrapper, string? reason);
    void UnpauseAll(string? reason);
    void SetBlocked(bool isBlocked, string? reason);
}
