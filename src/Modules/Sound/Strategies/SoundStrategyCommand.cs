using System.Numerics;

namespace Modules.Sound;

/// A request to play: by key, or by a configuration. Volume and duration belong to a fade.
public sealed record SoundStrategyCommand(
    string? Key, ISoundConfig? SoundConfig, Vector3 Position, float TargetVolume, float Duration, Action<IAudioSourceWrapper>? FinishPlayCallback);
