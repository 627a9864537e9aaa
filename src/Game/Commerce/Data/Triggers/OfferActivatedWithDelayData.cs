using System.Globalization;
using Brakkel.Composition;

namespace Brakkel.Commerce;

public class OfferActivatedWithDelayData : ITriggerConditionData
{
    [Names(Named.Offer)] string offerId = "";
    int hoursDelay;
    string id = Guid.NewGuid().ToString();

    public string OfferId => offerId;
    public int HoursDelay => hoursDelay;
    public string Id => id;

    public TriggerCondition TriggerConditionType => TriggerCondition.ActivatedWithDelay;

    public void SetRemoteData(string remoteDataString)
    {
        string[] parts = remoteDataString.Split(';');
        (offerId, hoursDelay) = (parts[0], int.Parse(parts[1], CultureInfo.InvariantCulture));
    }
}
