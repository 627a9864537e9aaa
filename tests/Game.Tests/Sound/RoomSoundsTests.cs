using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Sound;
using NSubstitute;

namespace Brakkel.Tests.Sound;

public class RoomSoundsTests : GameTest
{
    [Fact]
    public void Gates_are_heard_and_the_boss_has_his_own_music_as_long_as_he_lives()
    {
        var events = new EventsService();
        var levels = Substitute.For<ILevelService>();
        var played = new List<string>();
        var sounds = Substitute.For<ISoundService>();
        sounds.PlayMusic(Arg.Do<string>(played.Add));
        sounds.PlaySound(Arg.Do<string>(played.Add), Vector3.Zero, false);
        using var room = new RoomSounds(events, levels, sounds);
        room.Initialize();

        var location = Assets.Load<Location>("Data/LevelsData/Chapter1/TheHeap")!;
        foreach (int index in (int[])[0, location.LevelsCount - 1])
        {
            levels.CurrentLevelData.Returns(CurrentLevelData.CreateLocation(location, index, 0, "Meadow"));
            events.LevelEvents.ChangeRoom(null!);
            GameLoop.Frame();
            GameLoop.Frame();
            events.LevelEvents.FinishRoom(null!);
        }
        Assert.Equal(["portal_open_level_complete", "portal_go_through", "music_boss", "music_gameplay", "portal_open_level_complete"], played);
    }
}
