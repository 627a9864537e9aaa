using Brakkel.Engine;
using Modules.General.HelperClasses;

namespace Modules.Sound.Legacy;

/// <summary>
/// A playing sound. It handles fading, pausing and its own end. The derived classes produce the actual sound and are informed
/// of each change, except that of the priority.
/// </summary>
public abstract class SoundObject : RegisteredComponent
{
    bool mute, loop;
    int priority = 128;
    float volume = 1, pitch = 1, pan, spatialBlend, spread, minDistance = 1, maxDistance = 500;
    bool overrideZAxis;
    float zAxisPosition;
    SoundSubItem? subItem;
    float masterVolume = 1;
    bool isPaused, isStopped, scheduledNextItem;
    /// <summary>Whether `Play` has been called and its delay is not over yet.</summary>
    bool isAwaited;
    float playingTime, totalPlayingTime;
    readonly HashSet<string> pauseSources = [];
    readonly SoundFader fader = new();
    Transform? cachedTransform;

    public bool IsPlaying { get; protected set; } = true;
    public bool IsMusic { get; set; }
    public bool IsDirty { get; set; }
    public float StartPlayingTime { get; set; }
    /// <summary>The seconds after which the sound destroys itself, or 0 for no limit.</summary>
    public float PlayingDuration { get; set; }
    /// <summary>Called when the sound has ended, but only by streamed and native sounds.</summary>
    public Action? Callback { get; set; }

    public bool Mute { get => mute; set { if (Set(ref mute, value)) ApplyMuteChange(); } }
    public bool Loop { get => loop; set { if (Set(ref loop, value)) ApplyLoopChange(); } }
    public float Volume { get => volume; set { if (Set(ref volume, value)) ApplyVolumeChange(); } }
    public float MasterVolume { get => masterVolume; set { if (Set(ref masterVolume, value)) ApplyVolumeChange(); } }
    public float Pitch { get => pitch; set { if (Set(ref pitch, value)) ApplyPitchChange(); } }
    public float Pan { get => pan; set { if (Set(ref pan, value)) ApplyPanChange(); } }
    public float SpatialBlend { get => spatialBlend; set { if (Set(ref spatialBlend, value)) ApplySpatialBlendChange(); } }
    public float Spread { get => spread; set { if (Set(ref spread, value)) ApplySpreadChange(); } }
    public float MinDistance { get => minDistance; set { if (Set(ref minDistance, value)) ApplyMinDistanceChange(); } }
    public float MaxDistance { get => maxDistance; set { if (Set(ref maxDistance, value)) ApplyMaxDistanceChange(); } }
    public bool OverrideZAxis { get => overrideZAxis; set { if (Set(ref overrideZAxis, value)) ApplyOverrideZAxisChange(); } }
    public float ZAxisPosition { get => zAxisPosition; set { if (Set(ref zAxisPosition, value)) ApplyZAxisPositionChange(); } }
    public int Priority { get => priority; set => priority = value; }

    bool Set<T>(ref T own, T value)
    {
        if (EqualityComparer<T>.Default.Equals(own, value))
            return false;
        own = value;
        return IsDirty = true;
    }

    public SoundSubItem? SubItem
    {
        get => subItem;
        set
        {
            subItem = value;
            ApplySubItem();
        }
    }

    public bool IsPaused
    {
        get => isPaused;
        set
        {
            if (isPaused == value)
                return;
            isPaused = value;
            ApplyPause();
        }
    }

    public string? SoundID => subItem?.Item.Name;
    public float PlayingTime => playingTime;
    public float TotalVolume => volume * masterVolume * fader.Fade;
    public Transform CachedTransfrom => cachedTransform ??= Transform;

    protected virtual void ApplySubItem() { }
    protected virtual void ApplyPause() { }
    protected virtual void ApplyMuteChange() { }
    protected virtual void ApplyLoopChange() { }
    protected virtual void ApplyPriorityChange() { }
    protected virtual void ApplyVolumeChange() { }
    protected virtual void ApplyPitchChange() { }
    protected virtual void ApplyPanChange() { }
    protected virtual void ApplySpatialBlendChange() { }
    protected virtual void ApplySpreadChange() { }
    protected virtual void ApplyMinDistanceChange() { }
    protected virtual void ApplyMaxDistanceChange() { }
    protected virtual void ApplyOverrideZAxisChange() { }
    protected virtual void ApplyZAxisPositionChange() { }
    protected virtual void OnPlay() { }

    /// <summary>Starts the sound after a delay in seconds of real time.</summary>
    public virtual void Play(float delay, float fadeIn)
    {
        this.StopRoutines();
        // The object may come from the pool, where it has been stopped before.
        isStopped = false;
        if (!SceneObject.IsActiveInScene)
            return;
        isAwaited = true;
        this.StartRoutine(Begin());

        IEnumerable<Wait?> Begin()
        {
            if (delay > 0)
                yield return Wait.ForRealSeconds(delay);
            (playingTime, isPaused, IsPlaying, isAwaited) = (0, false, true, false);
            StartPlayingTime = (float)Clock.RealTime;
            pauseSources.Clear();
            fader.Reset();
            fader.FadeIn(fadeIn);
            OnPlay();
            foreach (var step in ElapseFader(fadeIn, null))
                yield return step;
        }
    }

    public virtual void Stop(float fadeOut)
    {
        if (isStopped)
            return;
        isStopped = true;
        this.StopRoutines();
        FadeOut(fadeOut);
        if (fadeOut > 0 && SceneObject.IsActiveInScene && !isPaused)
            this.StartRoutine(ElapseFader(fadeOut, StopSound));
        else
            StopSound();
    }

    protected virtual void StopSound()
    {
        (playingTime, isPaused, IsPlaying, isAwaited, scheduledNextItem) = (0, false, false, false, false);
        pauseSources.Clear();
    }

    public void Pause() => IsPaused = true;

    /// <summary>Pauses or resumes the sound on behalf of a named source. It resumes only when no source keeps it paused any more.</summary>
    public void Pause(bool pause, string pauseSource, float fadeTime)
    {
        if (isStopped || !pause && !(pauseSources.Remove(pauseSource) && pauseSources.Count == 0))
            return;
        this.StopRoutines();
        if (pause)
        {
            FadeOut(fadeTime);
            pauseSources.Add(pauseSource);
        }
        else
            FadeIn(fadeTime);
        this.StartRoutine(ElapseFader(fadeTime, () => IsPaused = pause));
    }

    public void FadeIn(float fadeTime) => fader.FadeIn(fadeTime);
    public void FadeOut(float fadeTime) => fader.FadeOut(fadeTime);

    IEnumerable<Wait?> ElapseFader(float time, Action? action)
    {
        for (float elapsed = 0; elapsed <= Math.Max(time, 0); elapsed += Clock.Delta)
        {
            fader.Elapsed = elapsed;
            IsDirty = true;
            ApplyVolumeChange();
            yield return null;
        }
        fader.Elapsed = time;
        ApplyVolumeChange();
        yield return null;
        action?.Invoke();
    }

    public virtual void ApplySettings(SoundObject source)
    {
        (Mute, Volume, Pitch, Pan, SpatialBlend, Spread) = (source.mute, source.volume, source.pitch, source.pan, source.spatialBlend, source.spread);
        (MinDistance, MaxDistance, OverrideZAxis, ZAxisPosition) = (source.minDistance, source.maxDistance, source.overrideZAxis, source.zAxisPosition);
        (priority, masterVolume) = (source.priority, source.masterVolume);
    }

    public bool DoesBelongToCategory(string categoryName)
    {
        for (var category = subItem?.Item.Category; category is not null; category = category.ParentCategory)
            if (category.Name == categoryName)
                return true;
        return false;
    }

    public virtual void DestroyAudioObject()
    {
        this.StopRoutines();
        ObjectPoolController.Destroy(SceneObject);
    }

    protected virtual bool IsFinish() => !IsPlaying && !isPaused && !isAwaited;

    protected override void WhenUpdated()
    {
        if (!IsPlaying || isPaused || subItem is null)
            return;
        MasterVolume = SoundsManager.MasterVolumeOf(subItem.Item);
        playingTime += Clock.RealDelta;
        totalPlayingTime += Clock.RealDelta;
        if (PlayingDuration > 0 && totalPlayingTime > PlayingDuration)
            DestroyAudioObject();
    }

    protected override void WhenLateUpdated()
    {
        if (subItem is { Item.OverlapTime: > 0 and var overlap } && !isStopped && !scheduledNextItem && playingTime > overlap)
        {
            scheduledNextItem = true;
            if (IsMusic)
                SoundsManager.PlayMusic(SoundID!);
            else
                SoundsManager.Play(SoundID!, CachedTransfrom.Parent!);
            Stop(subItem.FadeOut);
        }
        if (IsFinish())
            DestroyAudioObject();
        IsDirty = false;
    }

    protected override void WhenDisabled()
    {
        Stop(0);
        // The pool may reuse the object for another sound.
        (IsMusic, Callback, PlayingDuration, totalPlayingTime) = (false, null, 0, 0);
        DestroyAudioObject();
    }

    protected override void WhenDestroyed()
    {
        Stop(0);
        base.WhenDestroyed();
    }
}
