/*
 * Plays a sound through a SoundSource and keeps that source in step with the properties of the
 * base class. Each Apply method copies its current value to the source, and OnPlay starts it. In
 * the other direction, WhenUpdated reads back whether the source is still playing, since the
 * source can reach the end of its clip by itself.
 */
using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// <summary>A sound that is played by a sound source on the same scene object.</summary>
public class SingleSoundObject : SoundObject
{
    /// <summary>
    /// May be null until the Source property looks the component up and stores it here.
    /// </summary>
    [Bound(Optional = true)] SoundSource? source;

    protected SoundSource Source => SceneObject.GetRequiredComponent(ref source);

    protected override void ApplySubItem() => Source.Clip = SubItem?.clip;
    protected override void ApplyMuteChange() => Source.IsMuted = Mute;
    protected override void ApplyLoopChange() => Source.Loops = Loop;
    protected override void ApplyPriorityChange() => Source.Priority = Priority;
    protected override void ApplyVolumeChange() => Source.Volume = TotalVolume;
    protected override void ApplyPitchChange() => Source.Pitch = Pitch;
    protected override void ApplyPanChange() => Source.Pan = Pan;
    protected override void ApplySpatialBlendChange() => Source.SpatialBlend = SpatialBlend;
    protected override void ApplySpreadChange() => Source.Spread = Spread;
    protected override void ApplyMinDistanceChange() => Source.MinDistance = MinDistance;
    protected override void ApplyMaxDistanceChange() => Source.MaxDistance = MaxDistance;

    protected override void ApplyPause()
    {
        if (IsPaused)
            Source.Pause();
        else
            Source.Resume();
        // Updated here as well, because otherwise the sound would count as finished at the end of this frame.
        IsPlaying = Source.IsPlaying;
    }

    protected override void OnPlay() => Source.Play();

    protected override void StopSound()
    {
        // Uses the field rather than the property, so that stopping neither looks for a component
        // nor requires one, for example when the source is already gone.
        if (source.Exists())
        {
            // The clip is released as well, so ApplySubItem must set it again before the next
            // play.
            source.Clip = null;
            source.Stop();
        }
        base.StopSound();
    }

    protected override void WhenUpdated()
    {
        // Read before the base method runs, so that the base class works with the current state of
        // the source.
        IsPlaying = Source.IsPlaying;
        base.WhenUpdated();
    }
}
