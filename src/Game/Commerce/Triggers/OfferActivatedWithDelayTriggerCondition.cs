using System.Globalization;
using Brakkel.Engine;
using Modules.Platform;
using R3;

namespace Brakkel.Commerce;

/// Some time after another offer has come. When that is stands in the preferences, once for all triggers of this kind;
/// it is looked at by those that are armed from then on, as at the next start.
public sealed class OfferActivatedWithDelayTriggerCondition : BaseTrigger<OfferActivatedWithDelayData>
{
    const string DueKey = "offer_trigger_activate";
    const float SecondsBetweenChecks = 3;

    protected override void Watch(OfferActivatedWithDelayData data)
    {
        eventsService.OfferEvents.OnOfferActivated.Where(offer => offer.Id == data.OfferId).Subscribe(_ =>
        {
            CustomPlayerPrefs.SetString(DueKey, Clock.Now.AddHours(data.HoursDelay).ToString(CultureInfo.InvariantCulture));
            CustomPlayerPrefs.Save();
        }).AddTo(Subscriptions);
        if (!CustomPlayerPrefs.HasKey(DueKey))
            return;
        if (DateTime.TryParse(CustomPlayerPrefs.GetString(DueKey), CultureInfo.InvariantCulture, out var due))
            Streams.Interval(SecondsBetweenChecks, realTime: true).Where(_ => Clock.Now > due).Subscribe(_ => ReportAndForget()).AddTo(Subscriptions);
        else
            Forget();
    }

    void ReportAndForget()
    {
        Report();
        Forget();
    }

    static void Forget()
    {
        CustomPlayerPrefs.DeleteKey(DueKey);
        CustomPlayerPrefs.Save();
    }
}
