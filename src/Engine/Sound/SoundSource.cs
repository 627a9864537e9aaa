using System.Numerics;

namespace Brakkel.Engine;

/// Plays a clip from where its object stands. Sounds run in real time; those without a clip make none.
public sealed class SoundSource : Component
{
    enum State { Stopped, Playing, Paused }

    const float SpeedOfSound = 343;

    State state;
    SoundClip? clip;
    SoundVoice? voice;
    List<SoundVoice>? shots;
    double begins;
    bool hasBegun;
    float time, crowdGain, distance = float.NaN, approach = 1;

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
    public void Play() => PlayAfter(0);

    /// After so many seconds of real time.
    public void PlayAfter(double seconds)
    {
        if (state == State.Playing)
            Stop();
        if (clip is null || !IsWorking)
            return;
        begins = Clock.RealTime + seconds;
        state = State.Playing;
        Sounds.Enlist(this);
    }

    /// Once, beside whatever else plays here, and without being counted as playing.
    public void PlayOneShot(SoundClip? sound, float volume = 1)
    {
        if (sound?.Start() is not var (take, gain) || !IsWorking)
            return;
        var shot = new SoundVoice(take, Priority);
        Steer(shot, gain * volume);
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
        (voice, hasBegun) = (null, false);
    }

    protected internal override void WhenDisabled() => Stop();

    /// Once a frame, after everything has moved. False when it plays no more.
    internal bool Step()
    {
        if (state != State.Playing || clip is null)
            return false;
        if (!clip.IsReady || Clock.RealTime < begins)
            return true;
        Listen();
        if (!hasBegun)
            Begin(clip);
        else if (!MoveOn(clip.Length))
            return false;
        if (voice is not null)
        {
            voice.Loops = Loops;
            Steer(voice, crowdGain);
        }
        return true;
    }

    void Begin(SoundClip clip)
    {
        hasBegun = true;
        if (clip.Start() is not var (take, gain))
            return;
        crowdGain = gain;
        voice = new(take, Priority, time * SoundClip.Rate) { Loops = Loops };
        Steer(voice, gain);
        Sounds.Mixer.Add(voice);
    }

    bool MoveOn(float length)
    {
        float next = time + Clock.RealDelta * Math.Max(Pitch, 0);
        if (next < length)
            time = next;
        else if (Loops && length > 0)
            time = Math.Max(next % length, 1e-6f);
        else if (time == 0)
            // Even after a stall, a sound has been seen to play before it is over.
            time = length / 2;
        else
        {
            // The last samples may still be on their way to the speakers: the voice ends by itself.
            (voice, hasBegun, time, state) = (null, false, 0, State.Stopped);
            return false;
        }
        return true;
    }

    /// How the way to the listener changes, for the pitch.
    void Listen()
    {
        if (SpatialBlend <= 0 || SoundListener.Active is not { } listener)
            return;
        float before = distance;
        distance = Vector3.Distance(Transform.Position, listener.Transform.Position);
        float speed = Clock.RealDelta > 0 && !float.IsNaN(before) ? (distance - before) / Clock.RealDelta : 0;
        // What jumps has not flown.
        approach = Math.Abs(speed) < SpeedOfSound / 4 ? SpeedOfSound / (SpeedOfSound + speed) : 1;
    }

    void Steer(SoundVoice voice, float gain)
    {
        float pan = Pan;
        gain *= IsMuted ? 0 : Volume;
        voice.Pitch = Math.Max(Pitch, 0);
        if (SpatialBlend > 0 && SoundListener.Active is { } listener)
        {
            var way = Transform.Position - listener.Transform.Position;
            float far = way.Length();
            gain *= 1 + (Fade(far) - 1) * SpatialBlend;
            float side = far < 1e-3f ? 0 : Vector3.Dot(way / far, listener.Transform.Right) * (1 - Spread / 180);
            pan += (side - pan) * SpatialBlend;
            voice.Pitch *= 1 + (approach - 1) * DopplerLevel * SpatialBlend;
        }
        (voice.Left, voice.Right) = (gain * Math.Min(1, 1 - pan), gain * Math.Min(1, 1 + pan));
    }

    float Fade(float far)
    {
        far = Math.Clamp(far, MinDistance, Math.Max(MinDistance, MaxDistance));
        return Rolloff == SoundRolloff.Linear
            ? MaxDistance > MinDistance ? (MaxDistance - far) / (MaxDistance - MinDistance) : 1
            : far > 0 ? MinDistance / far : 1;
    }
}
