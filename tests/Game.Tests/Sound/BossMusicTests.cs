using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Sound;
using NSubstitute;

namespace Brakkel.Tests.Sound;

public class BossMusicTests : GameTest
{
    [Fact]
    public void The_boss_has_his_own_music_as_long_as_he_lives()
    {
        GameContent.Register();
        var events = new EventsService();
        var levels = Substitute.For<ILevelService>();
        var played = new List<string>();
        var sounds = Substitute.For<ISoundService>();
        sounds.PlayMusic(Arg.Do<string>(played.Add));
        using var music = new BossMusic(events, levels, sounds);
        music.Initialize();

        var location = Assets.Load<Location>("Data/LevelsData/Chapter1/TheHeap")!;
        foreach (int room in (int[])[0, location.LevelsCount - 1])
        {
            levels.CurrentLevelData.Returns(CurrentLevelData.CreateLocation(location, room, 0, "Meadow"));
            events.LevelEvents.ChangeRoom(null!);
            GameLoop.Frame();
            GameLoop.Frame();
            events.LevelEvents.FinishRoom(null!);
        }
        Assert.Equal(["music_boss", "music_gameplay"], played);
    }
}
