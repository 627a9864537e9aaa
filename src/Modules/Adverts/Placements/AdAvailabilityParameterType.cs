namespace Modules.Adverts;

/// <summary>The names of the built-in conditions for showing adverts.</summary>
public static class AdAvailabilityParameterType
{
    public const string Default = "Default";
    public const string DefaultCrossPromoAvailability = "DefaultCrossPromoAvailability";
    public const string PersonalDataNotDeleted = "PersonalDataNotDeleted";
    public const string NoShowingSubscription = "NoShowingSubscription";
    public const string MinLevelForBannerShowing = "MinLevelForBannerShowing";
    public const string CrossPromoAbTestDataExist = "CrossPromoAbTestDataExist";
    public const string UpdateCrossPromoDailyData = "UpdateCrossPromoDailyData";
    public const string CrossPromoPresentationOffset = "CrossPromoPresentationOffset";
    public const string CrossPromoDailyLimit = "CrossPromoDailyLimit";
    public const string DelayBetweenInterstitials = "DelayBetweenInterstitials";
    public const string MinLevelForIntestitialShowing = "MinLevelForIntestitialShowing";
    public const string GalleryOpenInterstitialAvailable = "GalleryOpenInterstitialAvailable";
    public const string GalleryCloseInterstitialAvailable = "GalleryCloseInterstitialAvailable";
    public const string SettingsOpenInterstitialAvailable = "SettingsOpenInterstitialAvailable";
    public const string SettingsCloseInterstitialAvailable = "SettingsCloseInterstitialAvailable";
    public const string NineChestInterstitialAvailable = "NineChestInterstitialAvailable";
    public const string AfterBackgroundInterstitialAvailable = "AfterBackgroundInterstitialAvailable";
    public const string BeforeResultInterstitialAvailable = "BeforeResultInterstitialAvailable";
    public const string AfterResultInterstitialAvailable = "AfterResultInterstitialAvailable";
    public const string InGameRestartInterstitialAvailable = "InGameRestartInterstitialAvailable";
    public const string InterstitialBetweenLevelSegmentsAvailable = "InterstitialBetweenLevelSegmentsAvailable";
    public const string InactivityInterstitialAvailable = "InactivityInterstitialAvailable";
    public const string DelayBetweenInactivityInterstitials = "DelayBetweenInactivityInterstitials";
}
