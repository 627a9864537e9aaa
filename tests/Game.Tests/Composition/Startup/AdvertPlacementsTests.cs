using Brakkel.Ads;
using Brakkel.Battle.Levels;
using Brakkel.Composition;

namespace Brakkel.Tests;

public class AdvertPlacementsTests : HubTest
{
    readonly AdvertisingAbTestData settings = new();

    bool MayCome(string placement) => new AdvertPlacements(settings, Hub.Player).Conditions.Single(c => c.ParameterName == placement).IsAvailable(placement);

    void Play(int level, int? room)
    {
        Hub.Player.SetCurrentLevel(level);
        Hub.LevelService.SetLocation(room is { } index ? CurrentLevelData.CreateLocation(new Location(), index, level, "") : null);
    }

    /// <summary>The number of rooms between two adverts, and whether an advert may come before this room of this level.</summary>
    [Theory]
    [InlineData(3, 4, 0, true)]
    [InlineData(3, 4, 1, false)]
    [InlineData(3, 4, 3, true)]
    [InlineData(3, 3, 3, false)]
    [InlineData(0, 4, 0, true)]
    [InlineData(0, 4, 3, false)]
    [InlineData(-1, 4, 1, true)]
    public void Between_rooms(int rooms, int level, int room, bool expected)
    {
        settings.roomsCountForInterstitial = rooms;
        Play(level, room);
        Assert.Equal(expected, MayCome("between_rooms_interstitial"));
    }

    [Fact]
    public void Changes_count_at_the_next_question()
    {
        var placements = new AdvertPlacements(settings, Hub.Player);
        var result = placements.Conditions.Single(c => c.ParameterName == "result_interstitial");
        Play(0, null);
        Assert.False(result.IsAvailable(""));
        Play(1, null);
        Assert.True(result.IsAvailable(""));
        settings.isNeedShowInterstitialAfterLevelResult = false;
        Assert.False(result.IsAvailable(""));
        Assert.Equal(23, placements.Models.Count);
    }
}
