namespace Modules.Adverts;

/// Why there is no advert, and what each network said.
public sealed record MaxErrorInfo(string Message, string LoadFailureInfo = "")
{
    public override string ToString() => $"{Message} Info: {LoadFailureInfo}";
}
