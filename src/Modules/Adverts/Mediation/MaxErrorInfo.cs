namespace Modules.Adverts;

/// <summary>The reason why an advert couldn't be loaded or shown, with the answers of the ad networks.</summary>
public sealed record MaxErrorInfo(string Message, string LoadFailureInfo = "")
{
    public override string ToString() => $"{Message} Info: {LoadFailureInfo}";
}
