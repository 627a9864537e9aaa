using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// One clip of an item, with its own volume, pitch and times. Random values are the farthest to either side.
public class SoundSubItem
{
    public SoundClip? clip;
    public AssetLink? clipref;
    public float Probability = 1;
    public float Volume = 1;
    /// Semitones.
    public float PitchShift, RandomPitch;
    public float Pan2D;
    public float RandomVolume;
    /// Seconds.
    public float Delay, RandomDelay, FadeIn, FadeOut;
    public bool RandomStartPosition;
    public bool AndroidIsStreaming;
    float _summedProbability = -1;

    public SoundItem Item { get; private set; } = null!;

    /// The chances of this one and those before it, as a share of all.
    public float SummedProbability { get => _summedProbability; set => _summedProbability = value; }

    public SoundClipType SubItemType =>
        clip is not null ? SoundClipType.Clip : clipref is { StreamingAssetPath.Length: > 0 } ? SoundClipType.StreamingClip : SoundClipType.Unknown;

    public SoundClip? Clip => SubItemType == SoundClipType.Clip ? clip : clipref?.GetAsset() as SoundClip;

    /// Another one at each call, where it is random.
    public float GetPitch() => SoundUtility.TransformPitch(PitchShift + (RandomPitch == 0 ? 0 : SoundsManager.Lots.Range(-RandomPitch, RandomPitch)));

    public void Initialize(SoundItem item) => Item = item;
}
