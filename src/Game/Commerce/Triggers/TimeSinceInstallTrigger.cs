using Brakkel.Engine;
using Brakkel.Meta;
using Modules.Injection;
using R3;

namespace Brakkel.Commerce;

public sealed class TimeSinceInstallTrigger : BaseTrigger<TimeSinceInstallTriggerConditionData>
{
    const float SecondsBetweenChecks = 15;

    [Inject] IPlayer player = null!;

    protected override void Watch(TimeSinceInstallTriggerConditionData data) => Streams.Interval(SecondsBetweenChecks, realTime: true)
        .Where(_ => player.InstallTime.AddHours(data.TimeSinceInstallInHours) < Clock.Now).Subscribe(_ => Report()).AddTo(Subscriptions);
}
