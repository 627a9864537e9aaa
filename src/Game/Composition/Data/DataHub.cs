using System.Reflection;
using Brakkel.Ads;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Battle.Effects;
using Brakkel.Battle.Enemies;
using Brakkel.Battle.Levels;
using Brakkel.Commerce;
using Brakkel.Device;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Modes;
using Brakkel.Sound;
using Brakkel.Tools.DevMenu;
using Brakkel.UI;

namespace Brakkel.Composition;

/// <summary>The game's configuration. Each asset is loaded on first use, or at the latest while the game starts, and then kept.</summary>
public sealed class DataHub
{
    static DataHub? instance;

    public static DataHub Instance
    {
        get
        {
            if (instance is null)
            {
                instance = new();
                StaticState.Register(static () => instance = null);
            }
            return instance;
        }
    }

    ExtraLevelsData? extraLevelsData;
    ChapterData? chapterData;
    RoomsData? roomsData;
    SpawnPatternsData? spawnsData;
    ThemesData? themesData;
    BlocksInfoData? blocksInfoData;
    ExperienceData? experienceData;
    VfxData? vfxData;
    GizmosData? gizmosData;
    GameTimingsData? gameTimingsData;
    CameraData? cameraData;
    EnemiesData? enemiesData;
    EnemyTypesData? enemyTypesData;
    HeroesData? heroesData;
    HeroesGroupData? heroesGroupData;
    BulletsData? bulletsData;
    WeaponsData? weaponsData;
    MessageData? messageData;
    ObstaclesData? obstaclesData;
    SpellsData? spellsData;
    SquadsData? squadsData;
    UiData? uiData;
    ComboData? comboData;
    ChestsData? chestsData;
    SoundSetsData? soundSetsData;
    ManaData? manaData;
    InteractiveLevelObjectsData? interactiveLevelObjectsData;
    CardRarityColorData? cardRarityColorData;
    ShopData? shopData;
    TrialMissionDatas? trialMissionDatas;
    OfferData? offerData;
    HeroOfferData? heroOfferData;
    LotteryData? lotteryData;
    SquadBuffsRemoteDataDescriptors? squadBuffsRemoteDataDescriptors;
    LoadingHintsData? loadingHintsData;
    FactionsData? factionsData;
    ShopOfferData? shopOfferData;
    HapticSettings? hapticSettings;
    AdOffersData? adOffersData;
    CampaignDifficultyModifierData? campaignDifficultyModifierData;
    PvPData? pvpData;
    BoosterData? boosterData;
    AdBeforeLevelData? adBeforeLevelData;
    InterstitialAdData? interstitialAdData;
    DataTransitionalHeroIcons? transientHeroIcon;
    BattlePassData? battlePassData;

    public CampaignDifficultyModifierData CampaignDifficultyModifierData => GetLazy(ref campaignDifficultyModifierData, "Data/Campaign/Data_CampaignDifficultyModifier");
    public ChapterData Chapter => GetLazy(ref chapterData, "Data/LevelsData/Data_Chapter");
    public RoomsData Rooms => GetLazy(ref roomsData, "Data/RoomsData/Data_Rooms");
    public SpawnPatternsData SpawnsData => GetLazy(ref spawnsData, "Data/RoomsData/Data_Spawns");
    public ThemesData Themes => GetLazy(ref themesData, "Data/LevelsData/Data_Themes");
    public BlocksInfoData BlocksInfo => GetLazy(ref blocksInfoData, "Data/RoomsData/Data_BlocksInfo");
    public ExperienceData Experience => GetLazy(ref experienceData, "Data/Experience/Data_Experience");
    public VfxData Vfx => GetLazy(ref vfxData, "Data/Vfx/Data_Vfx");
    public GizmosData Gizmos => GetLazy(ref gizmosData, "Data/Helpers/Data_Gizmos");
    public GameTimingsData GameTimings => GetLazy(ref gameTimingsData, "Data/Game/Data_GameTiming");
    public CameraData CameraData => GetLazy(ref cameraData, "Data/Game/Data_Camera");
    public EnemiesData Enemies => GetLazy(ref enemiesData, "Data/Enemies/Data_Enemies");
    public EnemyTypesData EnemyTypes => GetLazy(ref enemyTypesData, "Data/LevelsData/Data_EnemyTypes");
    public HeroesData Heroes => GetLazy(ref heroesData, "Data/Heroes/Data_Heroes");
    public HeroesGroupData HeroesGroup => GetLazy(ref heroesGroupData, "Data/Heroes/Data_HeroesGroup");
    public BulletsData Bullets => GetLazy(ref bulletsData, "Data/Bullets/Data_Bullets");
    public WeaponsData Weapons => GetLazy(ref weaponsData, "Data/Weapons/Data_Weapons");
    public MessageData Messages => GetLazy(ref messageData, "Data/Messages/Data_Messages");
    public ObstaclesData ObstaclesData => GetLazy(ref obstaclesData, "Data/RoomsData/Data_Obstacles");
    public SpellsData Spell => GetLazy(ref spellsData, "Data/Spells/Data_Spells");
    public SquadsData Squads => GetLazy(ref squadsData, "Data/Heroes/Data_Squads");
    public UiData Ui => GetLazy(ref uiData, "Data/Ui/Data_Ui");
    public ComboData ComboData => GetLazy(ref comboData, "Data/Combo/Data_Combo");
    public ChestsData Chests => GetLazy(ref chestsData, "Data/Chests/Data_Chest");
    public SoundSetsData SoundSets => GetLazy(ref soundSetsData, "Data/SoundSets/Data_Sound_Sets");
    public ManaData ManaData => GetLazy(ref manaData, "Data/Mana/Data_Mana");
    public InteractiveLevelObjectsData InteractiveLevelObjectsData => GetLazy(ref interactiveLevelObjectsData, "Data/InteractiveLevelObjects/Data_InteractiveLevelObjects");
    public ExtraLevelsData ExtraLevels => GetLazy(ref extraLevelsData, "Data/LevelsData/Data_ExtraLevels");
    public CardRarityColorData CardRarityColorData => GetLazy(ref cardRarityColorData, "Data/Game/Data_Card_Color");
    public ShopData ShopData => GetLazy(ref shopData, "Data/Shop/Data_Shop");
    public TrialMissionDatas TrialMissionDatas => GetLazy(ref trialMissionDatas, "Data/Game/Data_TrialMissions");
    public OfferData OfferData => GetLazy(ref offerData, "Data/Offer/Data_Offer");
    public HeroOfferData HeroOfferData => GetLazy(ref heroOfferData, "Data/Offer/Data_Hero_Offer");
    public LotteryData LotteryData => GetLazy(ref lotteryData, "Data/Lottery/Data_Lottery_Queue");
    public SquadBuffsRemoteDataDescriptors SquadBuffsRemoteDataDescriptors => GetLazy(ref squadBuffsRemoteDataDescriptors, "Data/SquadBuff/Squad_Buffs_Remote_Data_Descriptors");
    public ShopOfferData ShopOfferData => GetLazy(ref shopOfferData, "Data/Offer/Data_Shop_Offer");
    public LoadingHintsData LoadingHintsData => GetLazy(ref loadingHintsData, "Data/LoadingHints/Data_Loading_Hints");
    public FactionsData FactionsData => GetLazy(ref factionsData, "Data/Factions/Data_Factions");
    public HapticSettings HapticSettings => GetLazy(ref hapticSettings, "Data/Haptic/Data_Haptic");
    public BoosterData BoosterData => GetLazy(ref boosterData, "Data/Booster/Data_Booster");
    public AdOffersData AdOffersData => GetLazy(ref adOffersData, "Data/Ads/Data_AdOffers");
    public AdBeforeLevelData AdBeforeLevelData => GetLazy(ref adBeforeLevelData, "Data/Ads/Data_AdBeforeLevel");
    public InterstitialAdData InterstitialAdData => GetLazy(ref interstitialAdData, "Data/Interstitial/Data_InterstitialAd");
    public DataTransitionalHeroIcons TransitionalHeroIcons => GetLazy(ref transientHeroIcon, "Data/Heroes/Data_Transitional_Heroes");
    public PvPData PvPData => GetLazy(ref pvpData, "Data/PvP/Data_PvP");
    public BattlePassData BattlePassData => GetLazy(ref battlePassData, "Data/BattlePass/Data_BattlePass");

    internal static IEnumerable<PropertyInfo> Properties => typeof(DataHub).GetProperties().Where(static p => typeof(DataAsset).IsAssignableFrom(p.PropertyType));

    /// <summary>Loads all assets, so that an unreadable file stops the game at the start instead of in the first battle that needs it.</summary>
    public void LoadAll()
    {
        foreach (var asset in Properties)
            asset.GetMethod!.Invoke(this, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    /// <summary>Loads the asset on first use. The content check makes sure that it exists, so there is no null check here.</summary>
    static T GetLazy<T>(ref T? slot, string resourcePath) where T : DataAsset => slot ??= (T)Assets.Read(resourcePath, typeof(T))!;
}
