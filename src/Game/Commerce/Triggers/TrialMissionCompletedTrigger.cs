namespace Brakkel.Commerce;

public sealed class TrialMissionCompletedTrigger : JourneyTrigger<TrialMissionCompletedTriggerConditionData>
{
    protected override void Watch(TrialMissionCompletedTriggerConditionData data) =>
        ReportWhen(level => level.IsWin && level.TrialMissionData is { } mission && mission.OfferId == data.OfferId);
}
