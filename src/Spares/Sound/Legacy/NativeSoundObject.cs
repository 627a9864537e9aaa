/*
 * Has the device play a sound and keeps it up to date from the scene object. OnPlay gives the
 * sound an id and enters it in a static table, WhenLateUpdated sends changes, and StopSound ends
 * it and removes the entry. When the device reports a stop, ZqCallback uses the table to find the
 * object that the id belongs to.
 */
using System.Numerics;
using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// <summary>A sound that is played by the device, which reports when it has stopped.</summary>
public sealed class NativeSoundObject : SoundObject
{
    static readonly Dictionary<string, NativeSoundObject> playingSounds = [];
    static int globalCounter;

    string uniqueID = "";
    Vector3 lastPosition;

    static NativeSoundObject() => ZqSoundManager.OnStoppedSound += ZqCallback;

    Vector3 Place => OverrideZAxis ? CachedTransfrom.Position with { Z = ZAxisPosition } : CachedTransfrom.Position;

    protected override void OnPlay()
    {
        if (playingSounds.Count == 0)
            StaticState.Register(playingSounds.Clear);
        // SubItem and its clipref must be set before playing, or this line throws.
        var link = SubItem!.clipref!;
        // The counter keeps two plays of the same clip apart: their ids end in __1 and __2, for
        // example.
        uniqueID = $"{link.assetGUID}__{++globalCounter}";
        ZqSoundManager.PlaySound(uniqueID, link.StreamingAssetPath, TotalVolume, Pitch, Loop, Place, MinDistance, MaxDistance, 1);
        if (!playingSounds.TryAdd(uniqueID, this))
            CustomDebug.LogError("register Native Sound Object twice : " + this);
    }

    protected override void WhenLateUpdated()
    {
        // The limit is a squared distance, so it stands for a move of 0.00001. As lastPosition
        // changes only when the limit is reached, slow movement adds up: steps of 0.000004 are
        // sent at the third one.
        if (Vector3.DistanceSquared(CachedTransfrom.Position, lastPosition) >= 1e-10f)
        {
            lastPosition = CachedTransfrom.Position;
            IsDirty = true;
        }
        if (IsDirty)
            ZqSoundManager.UpdateSound(uniqueID, TotalVolume, Pitch, Loop, Place, MinDistance, MaxDistance, 1);
        base.WhenLateUpdated();
    }

    protected override void ApplyPause() => ZqSoundManager.PauseSound(uniqueID, IsPaused);

    protected override void StopSound()
    {
        base.StopSound();
        ZqSoundManager.StopSound(uniqueID);
        // From here on, a late report from the device for this id is ignored by ZqCallback.
        playingSounds.Remove(uniqueID);
    }

    static void ZqCallback(string uid)
    {
        // The id is unknown if the sound was stopped from the game or the table was cleared.
        if (!playingSounds.TryGetValue(uid, out var sound))
            return;
        sound.IsPlaying = false;
        sound.Callback?.Invoke();
    }
}
