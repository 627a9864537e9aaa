namespace Modules.Adverts;

/// Why an advert cannot be shown.
public static class AdAvailabilityErrorType
{
    public const string NoAdAvailable = "NoAdAvailable";
    public const string AdIsShowing = "AdIsShowing";
    public const string NoAdServiceAvailable = "NoAdServiceAvailable";
    public const string NoInternet = "NoInternet";
    /// Begins what is told of an advert that the rules would have allowed.
    public const string BlockedBy = "BlockedBy_";
}
