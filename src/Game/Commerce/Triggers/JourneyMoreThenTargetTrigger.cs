namespace Brakkel.Commerce;

public sealed class JourneyMoreThenTargetTrigger : JourneyTrigger<JourneyMoreThenTargetData>
{
    protected override void Watch(JourneyMoreThenTargetData data) => ReportWhen(level => level.IsWin && Won > data.TargetJourney);
}
