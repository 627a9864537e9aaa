namespace Modules.Adverts;

/// <summary>The reasons why an advert can't be shown, as reported to the analytics.</summary>
public static class AdAvailabilityErrorType
{
    public const string NoAdAvailable = "NoAdAvailable";
    public const string AdIsShowing = "AdIsShowing";
    public const string NoAdServiceAvailable = "NoAdServiceAvailable";
    public const string NoInternet = "NoInternet";
    /// <summary>The prefix of the reason when the rules would have allowed the advert.</summary>
    public const string BlockedBy = "BlockedBy_";
}
