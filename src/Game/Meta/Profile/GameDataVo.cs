using Brakkel.Ads;
using Brakkel.Commerce;
using Brakkel.Modes;
using Brakkel.Platform;

namespace Brakkel.Meta;

/// <summary>All saved data of a player. Each part belongs to the service that updates it. The names are the same as in the file.</summary>
public class GameDataVo
{
    /// <summary>The version of the data's format.</summary>
    public int SaveVersion;
    public string? ApplicationVersion;
    public DateTime UtcTime;
    public PlayerVo? PlayerVo;
    public CardsVo? CardsVo;
    public List<ChestVo> Chests = [];
    public QuestsVo? QuestsVo;
    public FarmProgressVo? FarmVo;
    public EventModeDataVo? EventVo;
    public TriggeredOffersVo? TriggeredOffersVo;
    public DailyDealsVo? DailyDeals;
    public LotteryQueueVo? LotteryQueueVo;
    public AdVo? AdVo;
    public IAPStatsVo? IAPStatsVo;
    public DelayCollectionVo? DelayCollectionVo;
    public BonusChestVo? BonusChestVo;
    public ShopOfferVo? ShopOfferVo;
    public HeroOfferVo? HeroOfferVo;
    public PlayerStatsVo? PlayerStatsVo;
    public AdChestVo? AdChestVo;
    public PvPVo? PvPVo;
    public BattlePassVo? BattlePassVo;
    public BoosterCollectionVo? BoosterCollectionVo;

    public override string ToString() => $"ApplicationVersion: {ApplicationVersion}, UtcTime: {UtcTime}, PlayerVo: {PlayerVo}";
}
