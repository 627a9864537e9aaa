namespace Brakkel.Composition;

/// <summary>The folders in the content for each kind of asset, and the prefixes of their file names.</summary>
public static class AssetPaths
{
    public static class Common
    {
        public const string TemplatesRoot = "Prefabs/", AssetsResourcesRoot = "Assets/Resources/", CommonAssetsFolder = "Common/",
            CharacterTargetMarker = "CharacterTargetMarker", CharacterDoorDirection = "CharacterDoorDirection",
            HeroHealthBar = "HeroHealthBar", HeroesTargetPoint = "HeroesTargetPoint", HeroSlotPoint = "HeroSlotPoint",
            EnemyHealthBar = "EnemyHealthBar", BossHealthBar = "BossHealthBar", EliteHealthBar = "EliteHealthBar",
            OfferRewardPath = "Data/Offer/OfferReward/", LotteryRewards = "Data/Lottery/LotteryRewards/", LotteryPresets = "Data/Lottery/LotteryPresets/";

        public static string GetCommonObjectPath(string name) => TemplatesRoot + CommonAssetsFolder + name;
    }

    public static class Enemies
    {
        public const string InfosRoot = "Data/Enemies/Infos/", PrefixInfos = "Data_Enemies_Infos_",
            SkinsRoot = "Prefabs/Enemies/Skins/", PrefixSkinName = "Enemies_Skins_";

        /// <summary>Returns the path of an enemy's skin. Each faction has a subfolder of its own.</summary>
        public static string GetSkinPath(string skinType, string? subFolder) =>
            SkinsRoot + (string.IsNullOrEmpty(subFolder) ? "" : subFolder + "/") + PrefixSkinName + skinType;
    }

    public static class Heroes
    {
        public const string InfosRoot = "Data/Heroes/Infos/", UpgradesRoot = "Data/Heroes/Upgrades/",
            PrefixInfo = "Data_Heroes_Infos_", UpgradePrefixInfo = "Data_SquadCardUpgrade_",
            SkinsRoot = "Prefabs/Heroes/Skins/", PrefixSkinName = "Heroes_Skins_";

        public static string GetSkinPath(string heroId) => SkinsRoot + PrefixSkinName + heroId;
    }

    public static class Vfxs
    {
        public const string VfxsRoot = "Prefabs/Vfx/", PrefixVfxName = "VFX_";

        public static string GetSkinPath(string skinType) => VfxsRoot + PrefixVfxName + skinType;
    }

    public static class Ui
    {
        public const string UltimateBar = "Prefabs/Common/Common_UltimateBar", BulletBar = "Prefabs/Common/Common_BulletBar",
            HandIndicator = "Prefabs/Ui/Common/Ui_Common_Hand_Indicator";
    }

    public static class Bullets
    {
        public const string Root = "Prefabs/Bullets/";
    }

    public static class Abilities
    {
        public const string Root = "Prefabs/Abilities/", ShieldGuard = "Prefabs/Abilities/Abilities_ShieldGuard";
    }

    public static class Weapons
    {
        public const string SkinsRoot = "Prefabs/Weapons/", PrefixSkinName = "Weapon_";
    }

    public static class Messages
    {
        public const string SkinsRoot = "Prefabs/Messages/", PrefixSkinName = "Message_";
    }

    public static class SpecialEffects
    {
        public const string DataRoot = "Data/SpecialEffects/", BuffsInfosRoot = "Data/SpecialEffects/Buffs/", BuffPrefixInfo = "Buff_",
            AbilitiesInfosRoot = "Data/SpecialEffects/Abilities/", PrefixAbilityInfo = "AbilityInfo_";
    }

    public static class SquadBuff
    {
        public const string PrefixInfos = "Data_SquadBuff_Infos_", InfosRoot = "Data/SquadBuff/Infos/";
    }

    public static class ChestPath
    {
        public const string InfosRoot = "Data/Chests/Infos/", PrefixInfos = "Data_Chest_Infos_";
    }

    public static class ChestRewardPath
    {
        public const string InfosRoot = "Data/Chests/InfosReward/", PrefixInfos = "Data_ChestReward_Infos_";
    }

    public static class ShopPath
    {
        public const string ChestInfosRoot = "Data/Shop/ChestShopItems/", SoftInfosRoot = "Data/Shop/SoftShopItems/", HardInfosRoot = "Data/Shop/HardShopItems/",
            DailyDealsRoot = "Data/Shop/DailyDeals/Data_DailyDealsShopInfo", AdChestRoot = "Data/Shop/AdChest/Data_AdChestDataInfo";
    }

    public static class Ua
    {
        public const string Cross = "Prefabs/Ua/Ua_Cross", FpsDisplay = "Prefabs/Ua/Ua_Fps", HeroInfoDisplay = "Prefabs/Ua/Ua_Hero_info",
            CountersDisplay = "Prefabs/Ua/Ua_Counters", TextViewWidget = "Prefabs/Ua/Ua_TextViewWidget";
    }

    public static class LangPrefix
    {
        public const string CardRarityPrefix = "CardRarity_", NoInternetConnection = "no_internetConnection", TitlePostfix = "_Title";
    }
}
