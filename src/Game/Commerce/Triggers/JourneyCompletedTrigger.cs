namespace Brakkel.Commerce;

public sealed class JourneyCompletedTrigger : JourneyTrigger<JourneyCompletedTriggerConditionData>
{
    protected override void Watch(JourneyCompletedTriggerConditionData data) => ReportWhen(level => level.IsWin && Won == data.JourneyNumberCompleted);
}
