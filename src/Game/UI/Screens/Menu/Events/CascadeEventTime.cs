using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

static class CascadeEventTime
{
    /// <summary>Shows the remaining time of the event in a label, updated every second until the returned object is disposed.</summary>
    public static IDisposable ShowTimeLeft(this ICascadeEventDataService events, Label label, ILocalizationProvider localization)
    {
        Write();
        return Streams.Interval(1, realTime: true).Subscribe(_ => Write());

        void Write() => label.Text = localization.TimeLeft(events.GetTimeToEventEnd());
    }
}
