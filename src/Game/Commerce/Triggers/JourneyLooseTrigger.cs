namespace Brakkel.Commerce;

public sealed class JourneyLooseTrigger : JourneyTrigger<JourneyLooseTriggerConditionData>
{
    protected override void Watch(JourneyLooseTriggerConditionData data) => ReportWhen(level => !level.IsWin && Current == data.LoseJourney);
}
