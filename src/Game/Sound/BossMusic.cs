using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Sound;

/// A boss brings his own music into the room. When he has fallen, that of the battle returns.
public sealed class BossMusic(IEventsService eventsService, ILevelService levelService, ISoundService soundService) : IInitializable, IDisposable
{
    const string Music = "music_boss";

    readonly CompositeDisposable disposable = [];
    bool isPlaying;

    public void Initialize()
    {
        var events = eventsService.LevelEvents;
        // The battle's own music begins right after its first room.
        events.RoomChanged.SelectMany(static _ => Streams.NextFrame()).Where(_ => HasBoss).Subscribe(_ => Play(isBoss: true)).AddTo(disposable);
        events.RoomFinished.Where(_ => isPlaying).Subscribe(_ => Play(isBoss: false)).AddTo(disposable);
        events.OnLevelExit.Subscribe(_ => isPlaying = false).AddTo(disposable);
    }

    bool HasBoss => levelService is { ActiveLevelController: not null, CurrentLevelData: { } level } && level.Location.IsRoomHasBoss(level.RoomIndex);

    void Play(bool isBoss)
    {
        isPlaying = isBoss;
        soundService.PlayMusic(isBoss ? Music : SoundKeys.music_gameplay);
    }

    public void Dispose() => disposable.Dispose();
}
