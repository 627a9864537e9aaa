using System.Numerics;

namespace Modules.Sound;

/// <summary>A request to play a sound, specified either by a key or by a configuration. The volume and duration are used only for fades.</summary>
public sealed record SoundStrategyCommand(
    string? Key, ISoundConfig? SoundConfig, Vector3 Position, float TargetVolume, float Duration, Action<IAudioSourceWrapper>? FinishPlayCallback);
