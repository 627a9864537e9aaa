using Brakkel.Battle.Characters;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Modules.Injection;
using NSubstitute;

namespace Brakkel.Tests.Battle;

public class EnemyDifficultyTests : GameTest
{
    readonly PlayerStatsService playerStats;
    readonly ICardsDataService cards = Substitute.For<ICardsDataService>();
    int recommendedPower = 1;

    public EnemyDifficultyTests()
    {
        BattleStage.Open();
        var signals = new SignalBus();
        Signals.DeclareSceneSignals(signals);
        playerStats = new(signals, BattleStage.Hub.Player, BattleStage.Hub.EventsService);
        cards.GetDeck(DeckType.Heroes).Returns([]);
    }

    EnemyDifficultyService Start(params (int Losses, float Part)[] models)
    {
        var service = new EnemyDifficultyService(new(cards), BattleStage.Hub.Player, playerStats, BattleStage.Hub.LevelService, BattleStage.Hub.EventsService);
        var location = new Location();
        new FieldBinder("test").Fill(location, System.Text.Json.JsonDocument.Parse($$"""{ "hpDifficultyMultiplier": 1, "attackDifficultyMultiplier": 1, "recommendedGroupPower": {{recommendedPower}} }""").RootElement);
        location.LoseDecreaseModels.AddRange(models.Select(m => new LoseDecreaseModel { CountLose = m.Losses, DecreaseCoefficient = m.Part }));
        BattleStage.Hub.LevelService.SetLocation(CurrentLevelData.CreateLocation(location, 0, 0, "Meadow"));
        BattleStage.Hub.EventsService.LevelEvents.StartLevel(null!);
        return service;
    }

    static float HealthFactor()
    {
        var enemy = BattleStage.AddEnemy("OgreBoss", default);
        return enemy.StatsHandler.MaxHealth / (float)enemy.EnemyInfo.BaseStats.hp;
    }

    [Fact]
    public void A_squad_without_power_meets_the_strongest_enemies_and_a_disposed_service_adds_nothing()
    {
        var data = DataHub.Instance.CampaignDifficultyModifierData;
        var former = Start();
        former.Dispose();
        using var service = Start();
        Assert.Equal(service.SelectIncreaseCoefficient(1), service.SelectIncreaseCoefficient(data.MaxDifficultyPercent * 0.01f));
        Assert.Equal(1 + data.DifficultyCoefficient * data.MaxDifficultyPercent * 0.01f, HealthFactor(), tolerance: 0.002f);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(1.25f, 0.2f)]
    public void They_are_stronger_for_a_squad_with_less_power_than_this_level_recommends(float share, float lack)
    {
        cards.GetDeck(DeckType.Heroes).Returns([new() { CardId = 1 }]);
        cards.GetCardVo(1).Returns(new CardVo { Id = 1, CardId = "Wizard", Level = 10 });
        recommendedPower = (int)(new HeroGroupPowerService(cards).GetGroupPower() * share);
        using var service = Start();
        Assert.Equal(1 + DataHub.Instance.CampaignDifficultyModifierData.DifficultyCoefficient * lack, HealthFactor(), tolerance: 0.005f);
    }

    [Theory]
    [InlineData(2, 0)]
    [InlineData(5, 0.2f)]
    [InlineData(7, 0.3f)]
    public void Losses_make_them_weaker(int losses, float part)
    {
        for (int i = 0; i < losses; i++)
            playerStats.SaveSessionResult(BattleStage.Hub.LevelService.GetAbsoluteLevelForChapter(0, 0), PlayerLevelCompletedType.Lose);
        using var none = Start();
        float full = HealthFactor();
        none.Dispose();
        using var service = Start((6, 0.3f), (2, 0.1f), (4, 0.2f));
        Assert.Equal(full * (1 - part), HealthFactor(), tolerance: 0.002f);
    }

    [Fact]
    public void Levels_multiply_health_and_attack_and_round_up()
    {
        BattleStage.Hub.LevelService.SetLocation(CurrentLevelData.CreateEventLocation(new(), "Meadow", 0, 1.5f, 1.2f, false));
        Assert.Equal((152, 9, 2), EnemyManager.ApplyDifficulty(new() { hp = 101, atk = 7, movementSpeed = 2 }) is var s ? (s.hp, s.atk, (int)s.movementSpeed) : default);
    }
}
