using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Meta;
using R3;

namespace Brakkel.Tests.Meta;

public sealed class PlayerTests : ProfileTest
{
    public PlayerTests() => Profile.Load();

    [Fact]
    public void A_new_player_has_what_the_asset_says()
    {
        var player = Profile.Player;
        Assert.Equal(("Painter", 100, 50, 1, 1, -1), (player.Name.Value, player.CurrencySoft.Value, player.CurrencyHard.Value, player.SessionCount, player.DataVo.Quality, player.CompletedGameChapter));
        Assert.False(player.DataVo.IsHapticEnabled);
    }

    [Fact]
    public void Currencies_are_watched_and_stored()
    {
        var seen = new List<int>();
        int changes = 0, requests = 0;
        Profile.Player.CurrencySoft.Subscribe(seen.Add);
        Profile.Player.OnUpdateModel.Subscribe(_ => changes++);
        Profile.Bus.Subscribe<SignalSaveGame>(() => requests++);

        Profile.Resources.RemoveCurrency(ECurrencyType.Soft, 98);
        Profile.Resources.AddCurrency(ECurrencyType.FarmTickets, 7);
        Profile.Resources.ApplyRewards([new(ECurrencyType.BattlePassMedals, 3), new(ECurrencyType.EventCups, 4)]);
        Profile.Player.SetCurrentRoom(3);

        Assert.Equal([100, 2], seen);
        Assert.Equal((4, 4), (changes, requests));
        Assert.False(Profile.Resources.HasResources(ECurrencyType.Soft, 3, out int missing));
        Assert.Equal(1, missing);
        var stored = Profile.Player.DataVo;
        Assert.Equal((2, 7, 3, 4, 3), (stored.CurrencySoft, stored.CurrencyTickets, stored.CurrencyBattlePassMedals, stored.CurrencyEventCups, stored.CurrentRoom));
        Assert.Throws<ArgumentOutOfRangeException>(() => Profile.Resources.GetCurrency(0));
    }

    [Fact]
    public void Finished_levels_are_counted_through_all_chapters()
    {
        int first = DataHub.Instance.Chapter.GetLocationsCount(0);
        Profile.Player.SetCurrentChapter(1);
        foreach (bool isWin in (bool[])[false, false, true])
            Profile.Events.LevelEvents.FinishLevel(new(CurrentLevelData.CreateLocation(DataHub.Instance.Chapter.GetLocation(1, 2), 0, 2, ""), isWin, null));

        int Count(PlayerLevelCompletedType type) => Profile.Stats.GetCountSessionByTypeAndAbsoluteLevel(first + 2, type);
        Assert.Equal((2, 1, 0), (Count(PlayerLevelCompletedType.Lose), Count(PlayerLevelCompletedType.Win), Count(PlayerLevelCompletedType.Exit)));
        Assert.Single(Profile.Stats.PlayerStatsVo.PlayerCompletedLevelVos);
        Assert.Equal(0, Profile.Stats.GetCountSessionByTypeAndAbsoluteLevel(2, PlayerLevelCompletedType.Lose));
    }
}
