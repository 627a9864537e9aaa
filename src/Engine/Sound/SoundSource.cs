namespace Brakkel.Engine;

/// Plays a clip from where its object stands. Sounds run in real time; those without a clip make none.
public sealed class SoundSource : Component
{
    enum State { Stopped, Playing, Paused }

    readonly SoundPlace place = new();
    State state;
    SoundClip? clip;
    /// What plays, if the crowd leaves it any room; and its voice, once there is someone to hear it.
    SoundTake? take;
    SoundVoice? voice;
    List<SoundVoice>? shots;
    double begins;
    bool hasBegun;
    float time, gain;

    /// Another clip ends the one that plays.
    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    public MixerGroup? Group { get; set; }
    public bool Loops { get; set; }
    public bool IsMuted { get; set; }
    public float Volume { get; set; } = 1;
    /// The speed, and with it the pitch.
    public float Pitch { get; set; } = 1;
    /// From -1, left, to 1, right.
    public float Pan { get; set; }
    /// How much the place of the object counts: not at all at 0, fully at 1.
    public float SpatialBlend { get; set; }
    public SoundRolloff Rolloff { get; set; }
    /// Nearer it gets no louder, farther it gets no softer.
    public float MinDistance { get; set; } = 1;
    public float MaxDistance { get; set; } = 500;
    /// How much the pitch follows the object's movement.
    public float DopplerLevel { get; set; } = 1;
    /// Degrees that the sound fills around the listener: 0 is a point, 180 is all around.
    public float Spread { get; set; }
    /// Smaller goes first when there is too much to hear. Read when a sound begins.
    public int Priority { get; set; } = 128;

    /// Playing or waiting for its moment or its clip; not paused.
    public bool IsPlaying => state == State.Playing;

    /// Seconds into the clip: above 0 while it plays, kept in a pause, 0 after the end or a stop.
    public float Time
    {
        get => time;
        set
        {
            time = Math.Max(value, 0);
            Silence();
        }
    }

    /// From the start, or from where it was paused or set to.
    public void Play()
    {
        if (state == State.Paused)
            Resume();
        else
            PlayAfter(0);
    }

    /// After so many seconds of real time.
    public void PlayAfter(double seconds)
    {
        if (state == State.Playing)
            Stop();
        if (clip is null || !IsWorking)
            return;
        if (!clip.IsReady)
            SoundMaker.Hurry(clip);
        Silence();
        begins = Clock.RealTime + seconds;
        state = State.Playing;
        Sounds.Enlist(this);
    }

    /// Once, beside whatever else plays here, and without being counted as playing.
    public void PlayOneShot(SoundClip? sound, float volume = 1)
    {
        if (!IsWorking || !Sounds.Mixer.IsHeard || sound?.Start() is not var (one, softer))
            return;
        var shot = new SoundVoice(one, Priority);
        place.Steer(shot, this, softer * volume);
        Sounds.Mixer.Add(shot);
        (shots ??= []).RemoveAll(static s => s.IsOver);
        shots.Add(shot);
    }

    public void Pause()
    {
        if (state != State.Playing)
            return;
        state = State.Paused;
        if (voice is not null)
            voice.IsPaused = true;
    }

    public void Resume()
    {
        if (state != State.Paused)
            return;
        state = State.Playing;
        Sounds.Enlist(this);
        if (voice is not null)
            voice.IsPaused = false;
    }

    public void Stop()
    {
        Silence();
        shots?.ForEach(static shot => shot.IsStopping = true);
        (state, time) = (State.Stopped, 0);
    }

    void Silence()
    {
        if (voice is not null)
            voice.IsStopping = true;
        (take, voice, hasBegun) = (null, null, false);
    }

    protected internal override void WhenDisabled() => Stop();

    /// Once a frame, after everything has moved. False when it plays no more.
    internal bool Step()
    {
        if (state != State.Playing || clip is null)
            return false;
        if (!clip.IsReady || Clock.RealTime < begins)
            return true;
        place.Follow(this);
        if (hasBegun && !MoveOn(take?.Seconds ?? clip.Length))
            return false;
        if (!hasBegun)
        {
            hasBegun = true;
            if (clip.Start(goesOn: Loops) is var (next, softer))
                (take, gain) = (next, softer);
        }
        if (take is null)
            return true;
        bool isNew = voice is null && Sounds.Mixer.IsHeard;
        if (isNew)
            voice = new(take, Priority, time * SoundClip.Rate);
        if (voice is null)
            return true;
        voice.Loops = Loops;
        place.Steer(voice, this, gain);
        if (isNew)
            Sounds.Mixer.Add(voice);
        return true;
    }

    bool MoveOn(float length)
    {
        // What the crowd has swallowed is over as soon as it has been seen to play.
        float next = take is null ? length : time + Clock.RealDelta * Math.Max(Pitch, 0);
        if (next < length)
            time = next;
        else if (Loops && length > 0)
            (take, time) = (take?.Next ?? take, Math.Max(next % length, 1e-6f));
        else if (time == 0 && length > 0)
            // Even after a stall, a sound has been seen to play before it is over.
            time = length / 2;
        else
        {
            // The last samples may still be on their way to the speakers: the voice ends by itself.
            (take, voice, hasBegun, time, state) = (null, null, false, 0, State.Stopped);
            return false;
        }
        return true;
    }
}
