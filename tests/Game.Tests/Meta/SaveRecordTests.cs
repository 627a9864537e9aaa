using Brakkel.Meta;
using Newtonsoft.Json;
using Xunit;

namespace Brakkel.Tests.Meta;

public sealed class SaveRecordTests
{
    [Fact]
    public void A_record_with_something_of_everything_reads_back()
    {
        var record = new GameDataVo
        {
            ApplicationVersion = "1.2",
            PlayerVo = new() { Name = "Ann", ManaMultiplierValue = 1.5f },
            CardsVo = new() { Cards = [new() { Id = 7, CardId = "archer" }], HeroDeckSlots = [new() { CardId = 7 }], ShardsCounts = { ["archer"] = 3 } },
            Chests = [new() { Id = "wood", Guid = new(1, 2, 3, new byte[8]), Chapter = 2 }],
            QuestsVo = new() { CurrentQuestBlockSteps = new() { ["kill"] = 4 }, ClaimedMilestones = [10] },
            FarmVo = new() { CurrentMissions = { [2] = new() { Theme = "forest" } } },
            EventVo = new() { CompletedEventsInfos = new() { [1] = new() { EventCompletionInfos = new() { [0] = new() { TimesCompleted = 1 } } } } },
            TriggeredOffersVo = new() { ActiveOffers = [new() { OfferId = "starter" }] },
            DailyDeals = new() { Cards = [new() { CardId = "witch", Price = new(ECurrencyType.Hard, 20) }] },
            LotteryQueueVo = new() { PatternVos = [new() { PatternId = "1" }] },
            AdVo = new() { PlacementShowCount = { ["revive"] = [new(2026, 1, 2)] } },
            IAPStatsVo = new() { PurchasedProducts = [new() { ProductIdentifier = "gems" }] },
            DelayCollectionVo = new() { DelayVos = [new() { DelayId = "duel", ExpiredDate = new(2026, 1, 2) }] },
            BonusChestVo = new() { IsLimitReached = true },
            ShopOfferVo = new() { ActiveSlotVoItems = [new() { SlotId = "1" }] },
            HeroOfferVo = new() { ActiveOffers = [new() { OfferId = "witch" }] },
            PlayerStatsVo = new() { PlayerCompletedLevelVos = [new() { sessionResultVos = [new()] }], ChestTookVos = [new()] },
            AdChestVo = new() { CurrentViews = 2 },
            PvPVo = new() { UsedBattleModels = ["bot"], ActiveDuelId = "bot" },
            BattlePassVo = new() { BattleTookRewards = { ["first"] = [new() { IsPremiumReward = true }] } },
        };
        record.ShopOfferVo.HistoryShowSlots.Enqueue(new() { SlotId = "2" });

        string text = JsonConvert.SerializeObject(record);
        Assert.Equal(text, JsonConvert.SerializeObject(JsonConvert.DeserializeObject<GameDataVo>(text)));
    }
}
